/*
 * Shows the web fields with sample content, grouped in one `Example` for each kind. Samples that
 * must react to what is typed or chosen sit in small components with a state of their own, so a
 * change in one doesn't render the whole page again. The others get fixed or default values.
 */
import { useState } from 'react'
import { Example } from '../../showcase/Example'
import { BaseText } from '../../typography/BaseText'
import { FileInputZone } from '../files/FileInputZone'
import { BaseInputLabel } from './BaseInput'
import { DateInput } from './DateInput'
import { Input } from './Input'
import { PasswordInput } from './PasswordInput'
import { RadioInput } from './RadioInput'
import { SearchInput } from './SearchInput'
import { SelectOptionItem } from './SelectOptionItem'
import { TextArea } from './TextArea'

/**
 * For samples whose report or press changes nothing on the page.
 */
const ignore = () => {}

/**
 * Holds what the field reports, and tells it through the help text: that goes by `password`, so it
 * shows what the parent really has, not what is being typed.
 */
function NewPassword() {
  const [password, setPassword] = useState<string | undefined>('sunshine1')
  return (
    <PasswordInput
      label="New password"
      strengthCheck
      value={password}
      onChange={setPassword}
      helpText={password ? 'Reported' : 'Kept back until it is strong'}
    />
  )
}

/**
 * Lets the language change while the field holds a day. The radios set `locale` and leave `day`
 * alone, so the line above them shows whether the reported day outlives the change.
 */
function Day() {
  // Starts as `undefined`, which `??` turns into "no date".
  const [day, setDay] = useState<string>()
  // Both radios take their `checked` from this one state, so one of them is marked at any time.
  const [locale, setLocale] = useState<'fr' | 'en'>('fr')
  return (
    <>
      <DateInput label="Day of admission" locale={locale} value={day} onChange={setDay} />
      <BaseText size="size14">Reported: {day ?? 'no date'}</BaseText>
      <RadioInput name="locale" label="French" checked={locale === 'fr'} onChange={() => setLocale('fr')} />
      <RadioInput name="locale" label="English" checked={locale === 'en'} onChange={() => setLocale('en')} />
    </>
  )
}

/**
 * Ties a separate label to the field through the id they share. This field's `onChange` gets the
 * page's event, hence `event.target.value`, where the password and date fields above hand their
 * value straight to the setter.
 */
function Search() {
  // Starts filled, so that the cross, which needs a value, is there from the outset.
  const [town, setTown] = useState('Lyon')
  return (
    <>
      <BaseInputLabel id="town" label="Town" />
      <SearchInput
        id="town"
        placeholder="Search a town"
        value={town}
        onChange={(event) => setTown(event.target.value)}
        reset={() => setTown('')}
      />
    </>
  )
}

/**
 * Turns refused files into the zone's error message. The accepted ones live in the zone's own
 * list, as no `onChange` asks for them here.
 */
function Files() {
  const [refused, setRefused] = useState('')
  return (
    <FileInputZone
      allowMultipleFiles
      errorMessage={refused && `Not a picture or a PDF: ${refused}`}
      dropzoneOptions={{
        accept: { 'image/*': [], 'application/pdf': [] },
        // Each drop writes the whole message anew, so one without refusals clears the last: no
        // names join into an empty text, for which no alert is drawn. Two refusals read like
        // "a.txt, b.zip".
        onDrop: (_, rejections) => setRefused(rejections.map(({ file }) => file.name).join(', ')),
      }}
    />
  )
}

/**
 * The `locale` radios are driven by state, those of `rhythm` are left to the browser, so both ways
 * are on view. Each group needs its own `name`, since the browser allows one choice per name.
 */
export default function WebFieldsShowcase() {
  return (
    <>
      <Example title="Input">
        <Input label="Empty" placeholder="camille@exemple.fr" helpText="A help text, when it helps" />
        <Input label="Filled" type="email" defaultValue="camille.moreau@example.test" required />
        <Input
          label="Wrong"
          defaultValue="camille.moreau@"
          error="Add what follows the @."
          helpText="It stays below the error"
        />
        <Input
          label="Doubtful"
          defaultValue="camille.moreau@exmaple.test"
          warning="Did you mean example.test?"
        />
        <Input label="Amount" type="number">
          €
        </Input>
        <Input label="Disabled" value="Atelier Lumen" disabled />
      </Example>
      <Example title="Input for passwords">
        <Input label="Password" type="password" />
        <Input label="New password" type="new-password" />
      </Example>
      <Example title="PasswordInput">
        <PasswordInput label="Password" onChange={ignore} />
        <NewPassword />
        <PasswordInput label="Disabled password" value="sunshine1" disabled onChange={ignore} />
      </Example>
      <Example title="TextArea">
        <TextArea label="Your message" placeholder="As long as you like" />
      </Example>
      <Example title="DateInput">
        <Day />
      </Example>
      <Example title="FileInputZone">
        <Files />
        <FileInputZone disabled />
      </Example>
      <Example title="SearchInput">
        <Search />
        <SearchInput placeholder="Searching" size="md" progress />
        <SearchInput placeholder="Small" size="sm" />
      </Example>
      <Example title="RadioInput">
        <RadioInput name="rhythm" value="month" label="Every month" subLabel="On the 5th" defaultChecked />
        <RadioInput name="rhythm" value="year" label="Once a year" />
        <RadioInput name="rhythm" value="never" label="Disabled" disabled />
      </Example>
      <Example title="SelectOptionItem">
        <SelectOptionItem
          title="By card"
          subtitle={'Paid at once\nPaid back in two days'}
          decorProps={{ type: 'emoji', visual: '💳', size: 'size32' }}
          onClick={ignore}
        />
        <SelectOptionItem
          title="Disabled"
          decorProps={{ type: 'icon', visual: 'MagnifyingGlass' }}
          disabled
          onClick={ignore}
        />
        <SelectOptionItem
          title="Busy"
          decorProps={{ type: 'emoji', visual: '💳', size: 'size32' }}
          progress
          onClick={ignore}
        />
      </Example>
    </>
  )
}
