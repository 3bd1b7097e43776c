import { useDispatch } from 'react-redux'
import { ListItem } from '@/design-system'
import { ErrorTestingPreferenceItem } from '@/shared/common-mobile/preferences/rows'
import { preferencesActions, usePreferences } from '@/shared/common-mobile/store/preferences'
import { useOpen } from '../typed'

export const emoji = (visual: string) => ({ type: 'emoji', visual, size: 'size24' }) as const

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
        <ListItem key={route} title={title} decorProps={emoji(visual)} onPress={open(route)} />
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
    <ListItem
      title="Show screen names"
      decorProps={emoji('🏷️')}
      optionProps={{
        type: 'switch',
        value: showScreenNames,
        onChange: (isOn) => dispatch(preferencesActions.update({ showScreenNames: isOn })),
      }}
    />
  )
}
