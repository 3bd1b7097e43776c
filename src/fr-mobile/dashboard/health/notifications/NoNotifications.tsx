import { BaseText, Box, Button, Emoji, Plimsy } from '@/design-system'
import { useFrNavigation, useT } from '../../../typed'

export function NoNotifications() {
  const t = useT()
  const navigation = useFrNavigation()
  return (
    <Box sx={{ flexGrow: 1 }}>
      <Box
        sx={{
          flexGrow: 1,
          flexBasis: 0,
          alignItems: 'center',
          justifyContent: 'center',
          gap: '$px8',
          padding: '$px16',
        }}
      >
        <Emoji visual="✨" size="size32" />
        <BaseText weight="medium" color="grey700" align="center">
          {t('app:notifications.empty.title')}
        </BaseText>
        <BaseText size="size14" color="grey700" align="center">
          {t('app:notifications.empty.subtitle')}
        </BaseText>
        <Button variant="secondary" onPress={() => navigation.navigate('Help')} sx={{ marginTop: '$px8' }}>
          {t('app:notifications.empty.search')}
        </Button>
      </Box>
      <Box sx={{ flexGrow: 1, flexBasis: 0, alignItems: 'center', justifyContent: 'flex-end' }}>
        {/* It looks over the edge of the screen. */}
        <Box sx={{ height: 208, overflow: 'hidden' }}>
          <Plimsy size={256} />
        </Box>
      </Box>
    </Box>
  )
}
