import { useState } from 'react'
import type { EyewearFrameSizes } from '@/api-sdk/fr/glasses'
import { Button, HeadingNext, HStack, Text, TextInput, VStack } from '@/design-system'
import { useForm } from '@/shared/common-mobile/forms/useForm'
import { useT } from '../../../../typed'
import { InScreenBottomSheetModal } from '../../in-screen/InScreenBottomSheetModal'
import { SIZES, SizesSchemaWith } from '../size-guide/EyewearSizesSchema'
import { SIZE_LIMITS, useFrameSizesPersistedState } from './frameSizes'

interface Props {
  isVisible: boolean
  onSave(sizes: EyewearFrameSizes): void
  onClose(): void
  /** It has gone. */
  onHide(): void
}

/** The member copies what is printed on the glasses that they wear. */
export function FrameSizesModal({ isVisible, onSave, onClose, onHide }: Props) {
  const t = useT()
  return (
    <InScreenBottomSheetModal
      isVisible={isVisible}
      avoidKeyboard
      label={t('eyewear:sizeEditor.title')}
      onClose={onClose}
      onHide={onHide}
    >
      <SizesForm onSave={onSave} />
    </InScreenBottomSheetModal>
  )
}

type Size = keyof EyewearFrameSizes
const forEachSize = <Value,>(valueOf: (name: Size) => Value) => ({
  lenseWidth: valueOf('lenseWidth'),
  bridgeWidth: valueOf('bridgeWidth'),
  armLength: valueOf('armLength'),
})

function SizesForm({ onSave }: Pick<Props, 'onSave'>) {
  const t = useT()
  const { frameSizes, setFrameSizes } = useFrameSizesPersistedState()
  const [lit, setLit] = useState<Size>()
  const rule = (name: Size) => (typed: string) => {
    const [least, most] = SIZE_LIMITS[name]
    return Number(typed) >= least && Number(typed) <= most
      ? undefined
      : t('eyewear:sizeEditor.outOfRange', { least, most })
  }
  const form = useForm({
    initialValues: forEachSize((name) => String(frameSizes?.[name] ?? '')),
    rules: forEachSize(rule),
    onSubmit(typed) {
      const sizes = forEachSize((name) => Number(typed[name]))
      setFrameSizes(sizes)
      onSave(sizes)
    },
  })
  return (
    <VStack gap="$px24" sx={{ paddingBottom: '$px8' }}>
      <VStack gap="$px8">
        <HeadingNext level="h1" size="md">
          {t('eyewear:sizeEditor.title')}
        </HeadingNext>
        <Text color="grey700">{t('eyewear:sizeEditor.where')}</Text>
        <HStack sx={{ justifyContent: 'center' }}>
          <SizesSchemaWith lit={lit} />
        </HStack>
      </VStack>
      <VStack gap="$px16">
        {SIZES.map((name) => (
          <TextInput
            key={name}
            {...form.text(name)}
            label={t(`eyewear:sizeEditor.${name}`)}
            mask="999"
            keyboardType="number-pad"
            onFocus={() => setLit(name)}
          />
        ))}
      </VStack>
      <Button onPress={form.submit}>{t('eyewear:sizeEditor.save')}</Button>
    </VStack>
  )
}
