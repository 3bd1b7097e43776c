import type { CountryCode } from 'libphonenumber-js/max'
import { useMemo, useState } from 'react'
import { HStack, SelectInput, TextInput, type TextInputProps } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useT } from '../typed'
import { countryChoices, readPhoneNumber, writePhoneNumber } from './phoneNumbers'

interface Props extends Omit<TextInputProps, 'value' | 'defaultValue' | 'mask'> {
  defaultCountry: CountryCode
  /** Shown until something is typed, also when it comes late. */
  knownPhone?: string | null
  /** Gets the international form, "+33612345678", also of a number that isn't whole yet. */
  onChange(phone: string): void
}

export function PhoneNumberInput({ defaultCountry, knownPhone, onChange, ...field }: Props) {
  const t = useT()
  const language = useLanguage()
  const countries = useMemo(() => countryChoices(language), [language])
  const [typedEntry, setEntry] = useState<{ typed: string; country: CountryCode }>()
  const entry = typedEntry ?? writePhoneNumber(knownPhone, defaultCountry)

  function change(typed: string, chosen: CountryCode) {
    const { phone, country } = readPhoneNumber(typed, chosen)
    setEntry({ typed, country })
    onChange(phone)
  }

  return (
    <HStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
      <SelectInput
        label={t('medicalChat:mobileClinicBooking.phone.country')}
        items={countries}
        value={entry.country}
        onChange={(country) => change(entry.typed, country)}
        style={{ minWidth: 128 }}
      />
      <TextInput
        {...field}
        inputMode="tel"
        autoComplete="tel"
        shakeOnError={false}
        value={entry.typed}
        onChange={(typed) => change(typed, entry.country)}
        style={{ flex: 1 }}
      />
    </HStack>
  )
}
