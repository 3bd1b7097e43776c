import { useState } from 'react'
import { Example } from '../showcase/Example'
import { TabList, type TabListProps } from './TabList'
import type { Tab } from './TabListItem'

const views = [
  { title: 'Care' },
  { title: 'Documents', withBadge: true },
  { title: 'Transfers' },
  { title: 'Income protection' },
  { title: 'Quotes' },
]
const ages = [{ title: 'Adult' }, { title: 'Child', withBadge: true }, { title: 'Option' }]

function Tabs({ selectedIndex = 0, ...props }: Partial<TabListProps<Tab>>) {
  const [index, setIndex] = useState(selectedIndex)
  return (
    <TabList
      items={ages}
      selectedIndex={index}
      onPress={setIndex}
      style={{ marginHorizontal: -16 }}
      {...props}
    />
  )
}

export default function TabsShowcase() {
  return (
    <>
      <Example title="Primary">
        <Tabs items={views} />
      </Example>
      <Example title="Secondary">
        <Tabs variant="secondary" />
      </Example>
      <Example title="One tab, and none selected">
        <Tabs items={[{ title: 'Camille' }]} />
        <Tabs selectedIndex={-1} />
      </Example>
      <Example title="Disabled">
        <Tabs disabled />
        <Tabs disabled variant="secondary" />
      </Example>
      <Example title="Dark" dark>
        <Tabs />
      </Example>
    </>
  )
}
