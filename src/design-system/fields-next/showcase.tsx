import { useState } from 'react'
import { Example } from '../showcase/Example'
import { OndrelProvider } from '../theme/OndrelProvider'
import { SearchInputNext } from './SearchInputNext'
import { TextAreaNext, TextInputNext } from './TextInputNext'

const condensed = { density: 'condensed' } as const

export default function NextFieldsShowcase() {
  const [search, setSearch] = useState('Dentist')
  return (
    <>
      <Example title="TextInputNext">
        <TextInputNext label="Empty" type="email" placeholder="camille@exemple.fr" helpText="A help text" />
        <TextInputNext label="Salary" type="number" name="salary" defaultValue="42000" suffix="€" required />
        <TextInputNext label="Wrong" defaultValue="camille.moreau@" error="Add what follows the @." />
        <TextInputNext label="Wrong, without a text" error helpText="The help text stays" />
        <TextInputNext label="Disabled" defaultValue="Atelier Lumen" disabled />
      </Example>
      <Example title="TextAreaNext">
        <TextAreaNext label="Details" placeholder="Tell us what happened" />
        <TextAreaNext label="Growing" autosize defaultValue={'One line\nand another\nand a third'} />
      </Example>
      <Example title="SearchInputNext">
        <SearchInputNext
          placeholder="Search"
          value={search}
          onChange={setSearch}
          onReset={() => setSearch('')}
        />
        <SearchInputNext placeholder="Searching" progress />
      </Example>
      <Example title="Condensed">
        <OndrelProvider themeOverride={condensed}>
          <TextInputNext label="Age" defaultValue="17" suffix="years" error="You must be 18 or older." />
          <SearchInputNext placeholder="Search a town" />
        </OndrelProvider>
      </Example>
      <Example title="Dark theme" dark>
        <TextInputNext label="First name" defaultValue="Camille" helpText="As on your card" />
      </Example>
    </>
  )
}
