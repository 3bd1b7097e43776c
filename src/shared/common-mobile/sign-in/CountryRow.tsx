import { useState } from 'react'
import type { Credentials } from '@/api-sdk/core'
import { HStack, Icon, Text } from '@/design-system'
import { nameByCountry, type Country } from '../country/countries'
import { CountryPickerSheet } from '../country/CountryPickerSheet'
import { useCountry } from '../country/CountryProvider'
import { Flag } from '../country/Flag'
import { useIsLoggedIn } from '../session/LoginContext'
import { useTracking } from '../tracking/TrackingProvider'
import { useT } from './typed'

/**
 * Moves the app to another country, whose sign-in opens with what was typed here. A session belongs to one country, so a
 * signed-in member stays in theirs.
 */
export function CountryRow({ typed, disabled }: { typed: Credentials; disabled: boolean }) {
  const t = useT()
  const { country, updateCountry } = useCountry()
  const { trackEvent } = useTracking()
  const { isLoggedIn } = useIsLoggedIn()
  const [isChoosing, setIsChoosing] = useState(false)

  function choose(next: Country) {
    setIsChoosing(false)
    if (next === country) return
    trackEvent({ name: 'button_clicked', properties: { name: 'app_country_changed', segment: country } })
    // The sheet has to close before the app that holds it goes.
    setTimeout(() => updateCountry(next, { navigateTo: { name: 'Login', params: typed } }))
  }

  if (isLoggedIn) return null
  return (
    <>
      <HStack
        aria-label={t('commonMobile:login.changeCountry', { country: nameByCountry[country] })}
        disabled={disabled}
        onPress={() => setIsChoosing(true)}
        gap="$px12"
        sx={{ minHeight: 48, paddingHorizontal: '$px16', alignSelf: 'center', alignItems: 'center' }}
      >
        <Flag country={country} size={24} />
        <Text weight="medium" color="grey800">
          {nameByCountry[country]}
        </Text>
        <Icon visual="ArrowDropdown" size="size16" color="grey700" />
      </HStack>
      <CountryPickerSheet
        isVisible={isChoosing}
        selectedCountry={country}
        onCountrySelected={choose}
        onClose={() => setIsChoosing(false)}
      />
    </>
  )
}
