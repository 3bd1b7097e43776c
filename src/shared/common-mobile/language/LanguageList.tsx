/*
 * Lists the locales of the country's app and switches to the one pressed. The press goes through
 * useChooseLocale, which loads the texts and stores the choice, and the row marked as chosen
 * follows useLocale rather than any state kept here. A failed switch therefore leaves only an
 * alert behind, under the list.
 */
import { useState, type ReactElement } from 'react'
import { Text } from '@/design-system'
import { languageOf, useLocale, type Language } from '@/foundation/texts'
import { useCountryApp } from '../app/CountryApp'
import { ChoiceList } from '../screens/ChoiceList'
import { useT } from '../typed'
import { useChooseLocale } from './locale'

export const languageNames: Record<Language, string> = {
  fr: 'Français',
  en: 'English',
  nl: 'Nederlands',
  es: 'Español',
}

export const LanguageCode = ({ locale }: { locale: string }) => (
  <Text aria-hidden size="size16" color="grey700" textAlign="center" sx={{ minWidth: 24 }}>
    {languageOf(locale).toUpperCase()}
  </Text>
)

interface Props {
  /** The picture before a language's name; its code, unless given. */
  decorOf?(language: Language): ReactElement
  /**
   * Called once the switch has succeeded, so a parent that closes on it stays open when there is a
   * failure to show.
   */
  onChosen?(locale: string): void
}

/** The country's languages, each in its own words. A press switches at once. */
export function LanguageList({ decorOf, onChosen }: Props) {
  const t = useT()
  const chooseLocale = useChooseLocale()
  const [failure, setFailure] = useState<unknown>()

  // setFailure is the second argument of then, not a catch, so it receives what chooseLocale
  // rejects with but not an error thrown by onChosen.
  function choose(locale: string) {
    setFailure(undefined)
    // A browser fetches the other language's texts only now.
    chooseLocale(locale).then(() => onChosen?.(locale), setFailure)
  }

  return (
    <>
      <ChoiceList
        label={t('commonMobile:preferences.languagePreferences.title')}
        choices={useCountryApp().locales.map((value) => ({
          value,
          title: languageNames[languageOf(value)],
          decor: decorOf?.(languageOf(value)) ?? <LanguageCode locale={value} />,
        }))}
        chosen={useLocale()}
        onChoose={choose}
      />
      {failure ? (
        <Text role="alert" color="negative700">
          {t.error(failure)}
        </Text>
      ) : null}
    </>
  )
}
