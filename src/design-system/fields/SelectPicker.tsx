import { Picker } from '@react-native-picker/picker'
import { useEffect, useRef, type ReactNode, type RefCallback } from 'react'
import { Keyboard, Platform, StyleSheet, View } from 'react-native'
import { Button } from '../buttons/Button'
import { BottomSheet } from '../overlay/BottomSheet'
import { PressArea } from '../press/PressArea'
import { colors } from '../tokens/colors'
import { sizes } from '../tokens/sizes'
import type { describeField } from './fieldAccessibility'
import { ownTouch } from './ownTouch'
import type { Focusable } from './TextField'
import type { Selection } from './useSelection'

export interface SelectPickerProps {
  selection: Selection
  labels: string[]
  valueText?: string
  description: ReturnType<typeof describeField>
  disabled?: boolean
  autoFocus?: boolean
  saveLabel?: string
  testID?: string
  ref?: RefCallback<Focusable>
  onFocusChange: (hasFocus: boolean) => void
  children: ReactNode
}

export function SelectPicker({ ref, ...props }: SelectPickerProps) {
  const { selection, description, disabled, testID, onFocusChange } = props
  return (
    <>
      <PressArea
        role="combobox"
        {...{ ...description, disabled, testID, ref }}
        aria-expanded={selection.isOpen}
        aria-valuetext={props.valueText}
        sx={{ flex: 1, justifyContent: 'center' }}
        onFocus={() => onFocusChange(true)}
        onBlur={() => onFocusChange(false)}
        onPress={() => {
          Keyboard.dismiss()
          selection.open()
        }}
      >
        {props.children}
      </PressArea>
      {Platform.OS === 'android' ? <PickerAndroid {...props} /> : <PickerIos {...props} />}
    </>
  )
}

function PickerIos({ selection, labels, description, saveLabel }: SelectPickerProps) {
  return (
    <BottomSheet.Modal
      visible={selection.isOpen}
      title={description['aria-label']}
      closeButton={saveLabel ? undefined : 'close'}
      noScroll
      onClose={selection.close}
    >
      <View {...ownTouch}>
        <Picker
          testID="select-wheel"
          itemStyle={styles.wheelItem}
          selectedValue={selection.shownIndex}
          onValueChange={(_, index) => selection.move(index)}
        >
          {labels.map((label, index) => (
            <Picker.Item key={index} label={label} value={index} />
          ))}
        </Picker>
      </View>
      {!!saveLabel && (
        <BottomSheet.Actions>
          <Button onPress={selection.save}>{saveLabel}</Button>
        </BottomSheet.Actions>
      )}
    </BottomSheet.Modal>
  )
}

/** An unseen picker, which is there to open the system's dialog. */
function PickerAndroid({ selection, labels, description }: SelectPickerProps) {
  const { isOpen, shownIndex } = selection
  const picker = useRef<Picker<number>>(null)
  const wasOpen = useRef(false)
  useEffect(() => {
    if (isOpen === wasOpen.current) return
    wasOpen.current = isOpen
    if (isOpen) picker.current?.focus()
    else picker.current?.blur()
  }, [isOpen])

  return (
    <View aria-hidden style={styles.unseen}>
      <Picker
        ref={picker}
        prompt={description['aria-label']}
        selectedValue={shownIndex}
        onValueChange={(_, index) => selection.choose(index)}
        onBlur={selection.save}
      >
        {labels.map((label, index) => (
          <Picker.Item
            key={index}
            label={label}
            value={index}
            style={index === shownIndex ? styles.chosenItem : styles.item}
          />
        ))}
      </Picker>
    </View>
  )
}

const { fontSize } = sizes.mobileText.size18
const styles = StyleSheet.create({
  wheelItem: { color: colors.grey900 },
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
  item: { fontSize, color: colors.grey600, backgroundColor: colors.white },
  chosenItem: { fontSize, color: colors.black, backgroundColor: colors.grey50 },
})
