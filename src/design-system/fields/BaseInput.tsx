import { useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Box } from '../box/Box'
import { Icon } from '../icon/Icon'
import type { MotionStyle } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { useLingering } from '../motion/useLingering'
import { PressArea } from '../press/PressArea'
import { useThemeConfig } from '../theme/OndrelProvider'
import { animations, easeOut } from '../tokens/animations'
import { BaseText } from '../typography/BaseText'
import { plainText } from '../typography/plainText'
import { descriptionIdOf, labelIdOf, type FieldTexts } from './fieldAccessibility'
import { getInputStyle, type InputState } from './getInputStyle'

export interface InputFrameProps extends FieldTexts, InputState {
  style?: StyleProp<ViewStyle>
  shakeOnError?: boolean
  onHelpTextPress?: () => void
  /** Drawn at the right end of the field, in place of the error's mark. */
  suffix?: ReactNode
}

interface BaseInputProps extends InputFrameProps {
  /** The id that the control inside gave to `describeField`. */
  fieldId: string
  focused?: boolean
  children: ReactNode
}

const opening = animations.$easeOut200
const shift = (translateX: number) => ({ transform: [{ translateX }] })
export const shake: MotionStyle = {
  animationName: { from: shift(0), '25%': shift(-5), '75%': shift(5), to: shift(0) },
  animationDuration: 120,
  animationIterationCount: 2,
  animationDirection: 'alternate',
  animationTimingFunction: 'linear',
}

/** The help text stays where it belongs while the error above it closes, and shows at the end. */
const staysInPlace = (errorHeight: number): MotionStyle => ({
  animationName: {
    from: { marginTop: -errorHeight, opacity: 0 },
    '30%': { opacity: 0 },
    to: { marginTop: 0, opacity: 1 },
  },
  animationDuration: opening.transitionDuration,
  animationTimingFunction: easeOut,
})

/** The frame of a field: its label, its halo, its error and its help text. */
export function BaseInput(props: BaseInputProps) {
  const { fieldId, label, error, helpText, onHelpTextPress, focused, children } = props
  const { Input, TextNext } = useThemeConfig().components
  const [errorHeight, setErrorHeight] = useState<number>()
  const errorWords = error ? plainText(error) : ''
  const lastError = useLingering(errorWords, opening.transitionDuration)

  const suffix = props.suffix || (!!error && <Icon visual="RoundedExclamationMark" color="negative" />)
  const focusHalo = focused ? Input.focusedHaloColor : 'transparent'
  const help = (
    <BaseText
      id={descriptionIdOf(fieldId)}
      size="size14"
      color={onHelpTextPress ? 'action' : (TextNext.overriddenColors.$caption ?? 'grey600')}
    >
      {helpText}
    </BaseText>
  )

  return (
    <View style={props.style}>
      {!!label && (
        <BaseText
          id={labelIdOf(fieldId)}
          size="size14"
          weight="medium"
          color={TextNext.overriddenColors.$heading}
          sx={{ marginBottom: '$px4' }}
        >
          {label}
        </BaseText>
      )}
      <MotionView style={!!error && props.shakeOnError && shake}>
        <Box
          sx={{
            margin: -Input.focusedHaloWidth,
            padding: Input.focusedHaloWidth,
            borderRadius: 20,
            backgroundColor: error ? 'negative100' : focusHalo,
          }}
        >
          <Box
            sx={{
              flexDirection: 'row',
              minHeight: 48,
              borderRadius: 16,
              borderCurve: 'continuous',
              borderWidth: 1,
              borderColor: focused ? Input.focusedOutlineColor : getInputStyle(props).borderColor,
              backgroundColor: 'white',
            }}
          >
            {children}
            {!!suffix && (
              <Box sx={{ flexDirection: 'row', alignItems: 'center', paddingRight: '$px16' }}>{suffix}</Box>
            )}
          </Box>
          <MotionView
            style={{
              height: error ? errorHeight : 0,
              opacity: error ? 1 : 0,
              overflow: 'hidden',
              ...opening,
            }}
          >
            {!!(error || lastError) && (
              <BaseText
                // A new element for each error, so that it is announced.
                key={errorWords}
                {...(error ? { id: descriptionIdOf(fieldId), role: 'alert' } : { 'aria-hidden': true })}
                size="size14"
                color="negative700"
                sx={{
                  position: errorHeight === undefined ? 'relative' : 'absolute',
                  width: '100%',
                  paddingHorizontal: 17,
                  paddingVertical: '$px4',
                }}
                onLayout={({ nativeEvent }) => setErrorHeight(nativeEvent.layout.height)}
              >
                {error || lastError}
              </BaseText>
            )}
          </MotionView>
        </Box>
      </MotionView>
      {!!helpText && !error && (
        <MotionView style={[{ paddingTop: 8 }, !!lastError && staysInPlace(errorHeight ?? 0)]}>
          {onHelpTextPress ? (
            <PressArea onPress={onHelpTextPress} sx={{ alignSelf: 'flex-start' }}>
              {help}
            </PressArea>
          ) : (
            help
          )}
        </MotionView>
      )}
    </View>
  )
}
