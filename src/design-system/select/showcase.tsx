/*
 * Puts `SelectNext` on one page in its main states: one choice or several, searchable, wrong,
 * disabled and condensed. No field is given a `value`, so the page keeps no state and a field
 * starts from its `defaultValue` if it has one.
 */
import { Example } from '../showcase/Example'
import { OndrelProvider } from '../theme/OndrelProvider'
import { SelectNext } from './SelectNext'

const provinces = [
  'Alberta',
  'British Columbia',
  'Manitoba',
  'New Brunswick',
  'Nova Scotia',
  'Ontario',
  'Québec',
]
/**
 * Objects, because these options carry labels that differ from their values, and one is disabled.
 * The plain texts of `provinces` serve as both.
 */
const levels = [
  { value: '', label: 'Base only' },
  { value: 'plus', label: 'Base and option' },
  { value: 'top', label: 'Full cover', disabled: true },
]
/**
 * Without `as const` the density would widen to `string` and lose its literal type.
 */
const condensed = { density: 'condensed' } as const

export default function SelectShowcase() {
  return (
    <>
      <Example title="SelectNext">
        <SelectNext label="Cover" options={levels} placeholder="Choose a level" helpText="A help text" />
        <SelectNext label="Province" options={provinces} defaultValue="Ontario" searchable clearable />
        <SelectNext label="Wrong" options={provinces} required error="Choose your province." />
        <SelectNext label="Disabled" options={provinces} defaultValue="Alberta" disabled />
      </Example>
      <Example title="Several choices">
        <SelectNext
          label="Where you work"
          options={provinces}
          defaultValue={provinces.slice(0, 3)}
          multiple
        />
        <SelectNext label="Fixed" options={provinces} defaultValue={['Ontario']} multiple disabled />
      </Example>
      <Example title="Condensed">
        <OndrelProvider themeOverride={condensed}>
          <SelectNext label="Small" options={provinces} defaultValue={['Québec']} multiple clearable />
        </OndrelProvider>
      </Example>
    </>
  )
}
