/*
 * Demo page for the labels: Tag in each monochrome, with an icon and removable, some colours again
 * under the enhanced accessibility theme, then TagNext and a sticky row of Anchors. Two pieces of
 * local state make it respond to presses: the topics that are left, and the name of the active
 * anchor.
 */
import { useState } from 'react'
import { Example } from '../../showcase/Example'
import { OndrelProvider } from '../../theme/OndrelProvider'
import { monochromes, type Monochrome } from '../../tokens/colors'
import { Anchors } from './Anchors'
import { Tag } from './Tag'
import { TagNext } from './TagNext'

const all = Object.keys(monochromes) as Monochrome[]
/**
 * Each key is an anchor's label, React key and identity at once; the value is the state it is
 * drawn in.
 */
const sections = { Cover: 'default', Payments: 'error', Family: 'warning', Documents: 'default' } as const

function RemovableTags() {
  const [topics, setTopics] = useState(['Dental', 'Optical'])
  // Filters by value into a new array, as React skips an update that hands it the same one.
  // Removing Dental leaves only Optical.
  const remove = (topic: string) => setTopics(topics.filter((other) => other !== topic))
  return topics.map((topic) => (
    <Tag key={topic} onClose={() => remove(topic)}>
      {topic}
    </Tag>
  ))
}

export default function WebLabelsShowcase() {
  // Has to be a key of sections, or no anchor starts out active.
  const [active, setActive] = useState('Cover')
  return (
    <>
      <Example title="Tag" row>
        {all.map((color) => (
          <Tag key={color} color={color}>
            {color}
          </Tag>
        ))}
        <Tag color="grey" iconVisual="Lock">
          With an icon
        </Tag>
        <RemovableTags />
      </Example>
      <Example title="Tag, enhanced accessibility" row>
        <OndrelProvider themeName="enhancedAccessibility">
          {(['positive', 'warning', 'negative', 'informative', 'pink'] as const).map((color) => (
            <Tag key={color} color={color}>
              {color}
            </Tag>
          ))}
        </OndrelProvider>
      </Example>
      <Example title="TagNext" row>
        <TagNext>Larger words</TagNext>
        <TagNext variant="positive" iconVisual="Check">
          Paid
        </TagNext>
      </Example>
      <Example title="Anchors">
        <Anchors sticky>
          {Object.entries(sections).map(([name, state]) => (
            <Anchors.Item key={name} state={state} isActive={name === active} onPress={() => setActive(name)}>
              {name}
            </Anchors.Item>
          ))}
        </Anchors>
      </Example>
    </>
  )
}
