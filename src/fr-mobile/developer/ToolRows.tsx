import { useDispatch } from 'react-redux'
import { ListItem, type ListItemProps } from '@/design-system'
import { ErrorTestingPreferenceItem } from '@/shared/common-mobile/preferences/rows'
import { preferencesActions, usePreferences } from '@/shared/common-mobile/store/preferences'
import { useOpen } from '../typed'

export const ToolRow = ({ emoji, ...row }: ListItemProps & { emoji: string }) => (
  <ListItem {...row} decorProps={{ type: 'emoji', visual: emoji, size: 'size24' }} />
)

const SCREENS = [
  ['Login', 'Login', '🔒'],
  ['LoginAs', 'Login as', '🔐'],
  ['OndrelShowcase', 'Ondrel showcase', '🎨'],
  ['OpenDeepLink', 'Open Deep Link', '🔗'],
] as const

/** The developer's tools that work signed in and signed out. */
export function ToolRows() {
  const open = useOpen()
  return (
    <>
      {SCREENS.map(([route, title, visual]) => (
        <ToolRow key={route} emoji={visual} title={title} onPress={open(route)} />
      ))}
      <ErrorTestingPreferenceItem />
      <ShowScreenNames />
    </>
  )
}

function ShowScreenNames() {
  const dispatch = useDispatch()
  const { showScreenNames = false } = usePreferences()
  return (
    <ToolRow
      emoji="🏷️"
      title="Show screen names"
      optionProps={{
        type: 'switch',
        value: showScreenNames,
        onChange: (isOn) => dispatch(preferencesActions.update({ showScreenNames: isOn })),
      }}
    />
  )
}
