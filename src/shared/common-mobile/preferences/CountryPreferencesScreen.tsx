import { useState } from 'react'
import { Box, Button } from '@/design-system'
import { CountryList } from '../country/CountryList'
import { useCountry } from '../country/CountryProvider'
import { useT } from '../typed'
import { PreferencesPage } from './PreferencesPage'

export default function CountryPreferencesScreen() {
  const t = useT()
  const { country, updateCountry } = useCountry()
  const [selection, setSelection] = useState(country)
  return (
    <PreferencesPage title={t('commonMobile:countryPreferences.title')}>
      <CountryList selectedCountry={selection} onCountrySelected={setSelection} />
      <Box sx={{ marginTop: 24 }}>
        <Button size="lg" disabled={selection === country} onPress={() => updateCountry(selection)}>
          {t('commonMobile:countryPreferences.validateButton')}
        </Button>
      </Box>
    </PreferencesPage>
  )
}
