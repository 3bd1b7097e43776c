/*
 * Shows a button with the current language's name, which opens LanguageList in a bottom sheet. The
 * sheet closes by its own button or after a successful choice; when a switch fails it stays open,
 * so the list's alert can be read.
 */
import { useState } from 'react'
import { BottomSheet, Button } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useCountryApp } from '../app/CountryApp'
import { useT } from '../typed'
import { LanguageList, languageNames } from './LanguageList'

/** Names the current language and opens the list of the others. With a single one it takes no room. */
export function LanguageSwitcher() {
  const title = useT()('commonMobile:preferences.languagePreferences.title')
  const name = languageNames[useLanguage()]
  const [isOpen, setIsOpen] = useState(false)
  const close = () => setIsOpen(false)

  // Returns only after the hooks above, which must run in the same order on each render.
  if (useCountryApp().locales.length < 2) return null
  return (
    <>
      <Button
        variant="secondary"
        size="sm"
        hasDropdownArrow
        aria-label={`${title}, ${name}`}
        aria-haspopup="dialog"
        onPress={() => setIsOpen(true)}
      >
        {name}
      </Button>
      <BottomSheet.Modal visible={isOpen} navTitle={title} closeButton="close" onClose={close}>
        <LanguageList onChosen={close} />
      </BottomSheet.Modal>
    </>
  )
}
