import { useState } from 'react'
import { RadioNext } from '../selection/RadioNext'
import { Example } from '../showcase/Example'
import { Filters } from './Filters'
import { FilterTag } from './FilterTag'

const choices = {
  Person: ['Camille', 'Léo'],
  Care: ['Dental', 'Optical'],
  Year: ['This year', 'Last year'],
  Status: ['Paid', 'Under way'],
}

function Bar({ start, pinned }: { start: Record<string, string>; pinned?: string }) {
  const [chosen, setChosen] = useState(start)
  const choose = (key: string, value: string) => setChosen((before) => ({ ...before, [key]: value }))
  const filters = Object.entries(choices).map(([key, values]) => ({
    key,
    label: key,
    pinned: key === pinned,
    filter: (
      <RadioNext.Group aria-label={key} value={chosen[key] ?? ''} onChange={(value) => choose(key, value)}>
        {values.map((value) => (
          <RadioNext key={value} label={value} value={value} />
        ))}
      </RadioNext.Group>
    ),
  }))
  const applied = Object.entries(chosen)
    .filter(([, label]) => label)
    .map(([key, label]) => ({ key, label, onRemove: () => choose(key, '') }))
  return <Filters filters={filters} appliedFilters={applied} />
}

export default function FiltersShowcase() {
  return (
    <>
      <Example title="Filters, none applied">
        <Bar start={{}} />
      </Example>
      <Example title="Pinned and applied">
        <Bar start={{ Care: 'Dental', Year: 'This year' }} pinned="Person" />
      </Example>
      <Example title="FilterTag that can’t be removed">
        <FilterTag>My contract</FilterTag>
      </Example>
    </>
  )
}
