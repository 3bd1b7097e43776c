import { Avatar, Button, ListItem, Screen, Text, VStack } from '@/design-system'
import { useT } from '../typed'
import { useDisplayIntercom } from './useDisplayIntercom'
import { useIsTeamOnline } from './useIsTeamOnline'

const SUBJECTS = [
  ['coverage', { type: 'emojicon', visual: 'EmojiconBeatingHeart' }],
  ['appointments', { type: 'emoji', visual: '📅' }],
  ['authorizations', { type: 'emojicon', visual: 'EmojiconDocSearch' }],
  ['questions', { type: 'emoji', visual: '🤔' }],
] as const

export default function SupportScreen() {
  const t = useT()
  const { displayIntercomHome } = useDisplayIntercom()
  const isOnline = useIsTeamOnline()

  const avatar = (
    <Avatar
      size="size60"
      tumbit={isOnline ? 'happy' : 'sleepy'}
      aria-label={t(isOnline ? 'app:supportOnline' : 'app:supportOffline')}
      sx={{ marginBottom: '$px12' }}
    />
  )
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="green-to-blue-header" />
      <Screen.Nav title={t('app:supportTitle')} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title header={avatar} title={t('app:supportTitle')} />
        <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          <Text>{t('app:supportText')}</Text>
          <VStack>
            {SUBJECTS.map(([subject, decor]) => (
              <ListItem
                key={subject}
                title={t(`app:supportItems.${subject}Title`)}
                subtitle={t(`app:supportItems.${subject}Text`)}
                decorProps={decor}
              />
            ))}
          </VStack>
          <Button size="lg" onPress={displayIntercomHome}>
            {t(isOnline ? 'app:supportButtonOnline' : 'app:supportButtonOffline')}
          </Button>
          <Text size="size14" color="grey700" textAlign="center">
            {t('app:supportButtonDisclaimer')}
          </Text>
        </VStack>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
