import { useState } from 'react'
import { Example } from '../../showcase/Example'
import { Pill } from './Pill'
import { Switch } from './Switch'

const topics = ['Sleep', 'Stress', 'Back pain']

export default function WebSelectionShowcase() {
  const [isOn, setOn] = useState(true)
  const [topic, setTopic] = useState('Sleep')
  return (
    <>
      <Example title="Switch">
        <Switch label="Reminders" value={isOn} onChange={setOn} />
        <Switch label="With a state of its own" defaultChecked />
      </Example>
      <Example title="Pill" row>
        {topics.map((label) => (
          <Pill key={label} label={label} selected={label === topic} onClick={() => setTopic(label)} />
        ))}
        <Pill label="White" variant="white" />
        <Pill label="Disabled" disabled />
        <Pill label="Medium" size="md" />
        <Pill label="Large" size="lg" emoji="🤩" />
      </Example>
    </>
  )
}
