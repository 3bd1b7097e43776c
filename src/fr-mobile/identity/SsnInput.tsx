import { TextInput, type TextInputProps } from '@/design-system'
import { useOpen, useT } from '../typed'
import { formatString, SSN_FORMAT } from './masks'

/** For a member's own number. The numbers of Corsica hold a letter, so the keyboard has more than digits. */
export function SsnInput({ onChange, ...field }: Omit<TextInputProps, 'mask' | 'label'>) {
  const t = useT()
  const open = useOpen()
  return (
    <TextInput
      {...field}
      onChange={(ssn) => onChange?.(ssn.toUpperCase())}
      label={t('app:updateSsnScreen.label.ssn')}
      mask={SSN_FORMAT}
      placeholder={formatString('X'.repeat(15), SSN_FORMAT)}
      keyboardType="numbers-and-punctuation"
      autoCapitalize="characters"
      clearButtonMode="while-editing"
      helpText={t('app:updateSsnScreen.label.help')}
      onHelpTextPress={open('SSNInfoModal')}
    />
  )
}
