import { useState } from 'react'
import { Example } from '../showcase/Example'
import { Checkbox } from './Checkbox'
import { Pill } from './Pill'
import { PillsSelector } from './PillsSelector'
import { RadioInput } from './RadioInput'
import { Switch } from './Switch'

const topics = ['Sleep', 'Stress', 'Back pain', 'Nutrition', 'Parenthood', 'Skin']

export default function SelectionShowcase() {
  const [isOn, setOn] = useState(true)
  const [topic, setTopic] = useState('Sleep')
  const pills = topics.map((label) => ({ label, selected: label === topic, onPress: () => setTopic(label) }))
  return (
    <>
      <Example title="Checkbox">
        <Checkbox
          label="Share my file"
          subLabel="Only with the doctor I talk to"
          checked={isOn}
          onChange={setOn}
        />
        <Checkbox label="Keep it private" checked={!isOn} onChange={(checked) => setOn(!checked)} />
        <Checkbox label="In its own colour" checked forcedCheckColor="positive700" />
        <Checkbox label="Disabled" disabled />
        <Checkbox label="Disabled and checked" disabled checked />
      </Example>
      <Example title="RadioInput">
        <RadioInput label="Every month" subLabel="On the 5th" checked={isOn} onPress={() => setOn(true)} />
        <RadioInput label="Once a year" checked={!isOn} onPress={() => setOn(false)} />
        <RadioInput label="Disabled" disabled />
        <RadioInput label="Disabled and checked" disabled checked />
      </Example>
      <Example title="Switch" row>
        <Switch aria-label="Reminders" value={isOn} onChange={setOn} />
        <Switch aria-label="Silence" value={!isOn} onChange={(value) => setOn(!value)} />
        <Switch aria-label="Disabled" disabled />
        <Switch aria-label="Disabled and on" disabled value />
      </Example>
      <Example title="Pill" row>
        <Pill label="Pill" />
        <Pill label="Selected" selected />
        <Pill label="Medium" size="md" />
        <Pill label="Selected" size="md" selected />
        <Pill emoji="🤩" size="md" />
        <Pill icon="Pencil" aria-label="Edit" />
        <Pill icon="Star" aria-label="One star" padding={{ horizontal: 3 }} selected />
      </Example>
      <Example title="PillsSelector, scrolling">
        <PillsSelector pills={pills} size="md" gap={2} autoScroll style={{ marginHorizontal: -16 }} />
      </Example>
      <Example title="PillsSelector, wrapping">
        <PillsSelector pills={pills} wrap />
      </Example>
    </>
  )
}
