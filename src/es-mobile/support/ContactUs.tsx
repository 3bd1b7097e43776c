import type { StyleProp, ViewStyle } from 'react-native'
import { Box, ListItem } from '@/design-system'
import { useT } from '../typed'
import { useDisplayIntercom } from './useDisplayIntercom'
import { useIsTeamOnline } from './useIsTeamOnline'

interface Props {
  title: string
  subtitleOnline?: string
  subtitleOffline?: string
  style?: StyleProp<ViewStyle>
}

/** The way to support at the foot of a page. It says whether the team is there now. */
export function ContactUs({ title, subtitleOnline, subtitleOffline, style }: Props) {
  const t = useT()
  const { displayIntercomHome } = useDisplayIntercom()
  const isOnline = useIsTeamOnline()
  const subtitle = isOnline
    ? (subtitleOnline ?? t('app:coverage.contactUsOnline'))
    : (subtitleOffline ?? t('app:coverage.contactUsOffline'))
  return (
    <Box style={style}>
      <ListItem
        title={title}
        subtitle={subtitle}
        decorProps={{ type: 'avatar', tumbit: 'happy', color: 'orange', size: 'size40', withBadge: isOnline }}
        onPress={displayIntercomHome}
      />
    </Box>
  )
}
