import { useState } from 'react'
import { Box, Button, Text } from '@/design-system'
import { CountryList } from '../country/CountryList'
import { useCountry } from '../country/CountryProvider'
import { useHasUnsent } from '../papers/sending/useHasUnsent'
import { useIsLoggedIn } from '../session/LoginContext'
import { useT } from '../typed'
import { PreferencesPage } from './PreferencesPage'

export default function CountryPreferencesScreen() {
  const t = useT()
  const { country, updateCountry } = useCountry()
  const [selection, setSelection] = useState(country)
  const { isLoggedIn, signOut } = useIsLoggedIn()

  const hasUnsent = useHasUnsent()

  function changeCountry() {
    // While this country's app still stands, so that all its services hear of it.
    if (isLoggedIn) signOut()
    updateCountry(selection)
  }

  return (
    <PreferencesPage title={t('commonMobile:countryPreferences.title')}>
      <CountryList selectedCountry={selection} onCountrySelected={setSelection} />
      <Box sx={{ marginTop: 24, gap: '$px12' }}>
        {isLoggedIn && hasUnsent() && <Text weight="bold">{t('commonMobile:logoutPrompt.unsent')}</Text>}
        <Button size="lg" disabled={selection === country} onPress={changeCountry}>
          {t('commonMobile:countryPreferences.validateButton')}
        </Button>
      </Box>
    </PreferencesPage>
  )
}
