/*
 * Draws a side menu of entries, some with sub-entries that unfold below them. Nothing here stores
 * the selection: the caller passes selected, stateOf works out from it how each row looks, and a
 * press reports a key through onSelect. The menu changes once the caller passes that key back. The
 * only local state is the measured height of each section.
 */
import { useState, type ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Box } from '../../box/Box'
import type { Sx } from '../../box/sx'
import { MotionView } from '../../motion/MotionView'
import { animations } from '../../tokens/animations'
import { NavigationItem, NavigationSubItem, type NavigationItemProps } from './NavigationRow'
import { stateOf } from './navigationState'

interface NavigationSubEntry extends Pick<
  NavigationItemProps,
  'label' | 'meta' | 'disabled' | 'onPress' | 'renderAs'
> {
  /**
   * Reported to onSelect and used as the React key, so it has to be unique among its siblings.
   */
  key: string
  /** In place of comparing its key. */
  isSelected?: (selected: string | undefined) => boolean
}

export interface NavigationEntry extends NavigationSubEntry, Pick<NavigationItemProps, 'icon'> {
  subItems?: readonly NavigationSubEntry[]
}

export interface NavigationProps {
  items: readonly NavigationEntry[]
  selected?: string
  onSelect?: (key: string) => void
  sx?: Sx
  'aria-label'?: string
}

/** Keeps its content, which can't be seen nor reached while it is shut. */
function Section({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  // Undefined until the first layout, which leaves a section that starts open without a limit.
  // Afterwards it is the content's height in numbers, since a transition needs a number to run to.
  // The inner View is measured because the outer one is cut to 0 when shut.
  const [maxHeight, setMaxHeight] = useState<number>()
  return (
    <MotionView
      style={[
        { overflow: 'hidden', paddingLeft: 24, ...animations.$easeOut200 },
        isOpen
          ? { maxHeight, opacity: 1, transitionProperty: ['opacity', 'maxHeight'] }
          : { ...({ visibility: 'hidden' } as ViewStyle), maxHeight: 0, opacity: 0 },
      ]}
    >
      <View onLayout={({ nativeEvent }) => setMaxHeight(nativeEvent.layout.height)}>{children}</View>
    </MotionView>
  )
}

function NavigationRootItem({
  entry,
  selected,
  onSelect,
}: { entry: NavigationEntry } & Pick<NavigationProps, 'selected' | 'onSelect'>) {
  // Takes out what the row component shouldn't receive. The entry's isSelected is a function,
  // while the row gets the computed result as selected.
  const { key, isSelected: _isSelected, subItems, ...row } = entry
  const { isCurrent, isSelected, isDisabled, firstEnabled } = stateOf(entry, selected)
  // Makes a handler that runs the entry's own onPress first and then reports the key it leads to.
  // Without such a key, only onPress runs.
  const press = (pressed: NavigationSubEntry, leadsTo: string | undefined) => () => {
    pressed.onPress?.()
    if (leadsTo !== undefined) onSelect?.(leadsTo)
  }
  // A missing subItems makes a plain link that selects its own key. An empty array doesn't count
  // as missing and goes on to the unfolding form.
  if (!subItems)
    return (
      <NavigationItem
        {...row}
        selected={isSelected}
        disabled={isDisabled}
        aria-current={isCurrent ? 'page' : undefined}
        onPress={press(entry, key)}
      />
    )
  // Pressing a parent selects its first enabled sub-entry, never the parent's own key, and by
  // default the row borrows that sub-entry's renderAs as well. If all are disabled, nothing is
  // selected. The same isSelected drives aria-expanded and the Section, so the two can't disagree.
  return (
    <>
      <NavigationItem
        {...row}
        renderAs={row.renderAs ?? firstEnabled?.renderAs}
        selected={isSelected}
        disabled={isDisabled}
        aria-expanded={isSelected}
        onPress={press(entry, firstEnabled?.key)}
      />
      <Section isOpen={isSelected}>
        {subItems.map((sub) => {
          const { key: subKey, isSelected: _isSubSelected, ...subRow } = sub
          // The same rule as for top entries, so a sub-entry's own isSelected function is
          // respected here too.
          const isSubSelected = stateOf(sub, selected).isSelected
          return (
            <NavigationSubItem
              key={subKey}
              {...subRow}
              selected={isSubSelected}
              aria-current={isSubSelected ? 'page' : undefined}
              onPress={press(sub, subKey)}
            />
          )
        })}
      </Section>
    </>
  )
}

/** A menu at the side of the page. The entry that is selected shows what stands below it. */
export const Navigation = ({ items, selected, onSelect, ...box }: NavigationProps) => (
  <Box role="navigation" {...box}>
    {items.map((entry) => (
      <NavigationRootItem key={entry.key} {...{ entry, selected, onSelect }} />
    ))}
  </Box>
)
