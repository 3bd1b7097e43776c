/*
 * Shows the two web menus with sample data. The selection of the first lives in this component:
 * the key that comes through onSelect is stored and handed back as selected, and it starts at
 * 'home'.
 */
import { useState } from 'react'
import { Pressable } from 'react-native'
import { Example } from '../../showcase/Example'
import { ANext } from '../../typography/ANext'
import { Icon } from '../../icon/Icon'
import { Tag } from '../labels/Tag'
import { Navigation, type NavigationEntry } from './Navigation'
import { NavList } from './NavList'

/**
 * Covers the different kinds of entry: one without sub-entries, one with a disabled sub-entry
 * among others, and one whose list is empty. For that last one stateOf reports isDisabled, because
 * every() is true of an empty list.
 */
const items: NavigationEntry[] = [
  { key: 'home', label: 'Home', icon: <Icon visual="Home" /> },
  {
    key: 'health',
    label: 'My health',
    icon: <Icon visual="HeartStroke" />,
    meta: '3',
    subItems: [
      { key: 'doctors', label: 'Find a doctor', disabled: true },
      { key: 'care', label: 'Care and refunds' },
      { key: 'prevention', label: 'Prevention', meta: <Tag size="size12">New</Tag> },
    ],
  },
  {
    key: 'documents',
    label: 'Documents',
    icon: <Icon visual="Document" />,
    subItems: [
      {
        key: 'card',
        label: 'Member card',
        // The props have to be spread, or nothing of what the row passes on would reach the
        // Pressable.
        renderAs: (props) => <Pressable role="link" {...props} />,
      },
    ],
  },
  { key: 'quotes', label: 'Quotes', icon: <Icon visual="Bills" />, subItems: [] },
]

export default function WebMenusShowcase() {
  const [selected, setSelected] = useState('home')
  return (
    <>
      <Example title="Navigation">
        <Navigation
          aria-label="My account"
          items={items}
          selected={selected}
          onSelect={setSelected}
          sx={{ maxWidth: 320 }}
        />
      </Example>
      <Example title="NavList">
        <NavList ariaLabel="About us">
          {['Who we are', 'Your data', 'Contact'].map((title) => (
            <NavList.Item key={title}>
              <ANext href="#menus">{title}</ANext>
            </NavList.Item>
          ))}
        </NavList>
      </Example>
    </>
  )
}
