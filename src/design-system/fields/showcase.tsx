import { useState } from 'react'
import { Example } from '../showcase/Example'
import { BaseText } from '../typography/BaseText'
import { DateInput } from './DateInput'
import { DatePicker } from './DatePicker'
import { LabeledTextInput } from './LabeledTextInput'
import { PasswordInput, type PasswordInputProps } from './PasswordInput'
import { SegmentedSlider, type SegmentedSliderProps } from './SegmentedSlider'
import { SelectInput, type SelectInputProps } from './SelectInput'
import { TextArea } from './TextArea'
import { TextInput } from './TextInput'

const ignore = () => {}
const provinces = ['Alberta', 'Ontario', 'Quebec'].map((value) => ({ value }))
const moods = ['Very well', 'Well', 'So-so', 'Unwell', 'Very unwell']

function Password(props: Partial<PasswordInputProps>) {
  const [value, setValue] = useState(props.value ?? '')
  return <PasswordInput {...props} value={value} onChange={setValue} />
}

function Province(props: Partial<SelectInputProps<string>>) {
  const [value, setValue] = useState(props.value)
  return <SelectInput items={provinces} placeholder="Choose" {...props} value={value} onChange={setValue} />
}

function Slider(props: Partial<SegmentedSliderProps>) {
  const [value, setValue] = useState(props.value)
  return <SegmentedSlider minimumValue={0} maximumValue={10} {...props} value={value} onChange={setValue} />
}

export default function FieldsShowcase() {
  const [code, setCode] = useState('')
  return (
    <>
      <Example title="TextInput">
        <TextInput label="Empty" placeholder="camille@exemple.fr" helpText="A help text, when it helps" />
        <TextInput label="Filled" defaultValue="camille.moreau@example.test" />
        <TextInput label="Wrong" defaultValue="camille.moreau@" error="Add what follows the @." />
        <TextInput
          label="Digits only"
          value={code}
          onChange={setCode}
          shakeOnError
          error={/\D/.test(code) && 'Use digits only.'}
          helpText="Type a letter to see an error come and go"
        />
        <TextInput label="Disabled" value="Atelier Lumen" disabled />
        <TextInput label="Read only" value="Atelier Lumen" readOnly />
        <TextInput
          label="Amount"
          suffix={<BaseText>€</BaseText>}
          helpText="Where do I find it?"
          onHelpTextPress={ignore}
        />
        <TextInput label="Masked" mask="9 99 99 9* 999 999 99" defaultValue="290057511234567" />
        <LabeledTextInput
          label="LabeledTextInput"
          value="12 March 1990"
          textAlign="center"
          editable={false}
        />
      </Example>
      <Example title="PasswordInput">
        <Password label="Password" autoComplete="current-password" />
        <Password label="New password" autoComplete="new-password" strengthCheck value="sunshine1" />
        <Password label="Disabled password" value="sunshine1" disabled />
      </Example>
      <Example title="TextArea">
        <TextArea label="Your message" placeholder="It grows as you write" />
      </Example>
      <Example title="DateInput and DatePicker">
        <DateInput label="Day of admission" onChange={ignore} />
        <DatePicker label="Birth date" maximumDate={new Date(2020, 0, 1)} onChange={ignore} />
        <DatePicker label="First day" defaultValue={new Date(2024, 2, 12)} onChange={ignore} />
      </Example>
      <Example title="SelectInput">
        <Province label="Province" />
        <Province label="Saved by a button" value="Ontario" iOSOnlySaveButtonLabel="Apply" />
        <Province label="Wrong choice" error="Choose your province." />
        <Province label="Disabled choice" value="Quebec" disabled />
      </Example>
      <Example title="SegmentedSlider">
        <Slider minimumLabel="Never" maximumLabel="Always" />
        <Slider variant="negative-to-positive" value={9} minimumLabel="No help" maximumLabel="Great help" />
        <Slider
          variant="positive-to-negative"
          maximumValue={4}
          value={2}
          labelForValue={(level) => moods[level]}
        />
      </Example>
      <Example title="Dark theme" dark>
        <TextInput label="Name" helpText="The halo turns yellow" />
      </Example>
    </>
  )
}
