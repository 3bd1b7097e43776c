import { ChoiceList } from '../screens/ChoiceList'
import { useT } from '../typed'
import { Country, nameByCountry } from './countries'
import { useCountry } from './CountryProvider'
import { Flag } from './Flag'

export interface CountryListProps {
  selectedCountry?: Country
  onCountrySelected(country: Country): void
  /** Narrows the list; its order doesn't matter. */
  supportedCountries?: readonly Country[]
}

/** The countries that can be chosen, always in the same order. */
export function CountryList({ selectedCountry, onCountrySelected, supportedCountries }: CountryListProps) {
  const t = useT()
  const { enabledCountries } = useCountry()
  const offered = Object.values(Country).filter(
    (country) => enabledCountries.includes(country) && (supportedCountries?.includes(country) ?? true),
  )
  return (
    <ChoiceList
      label={t('commonMobile:countryPreferences.title')}
      choices={offered.map((value) => ({
        value,
        title: nameByCountry[value],
        decor: <Flag country={value} size={40} />,
      }))}
      chosen={selectedCountry}
      onChoose={onCountrySelected}
    />
  )
}
