import { useUserQuery } from '@/api-sdk/fr/profile/user'
import { Box, Button, Plimsy, Screen, Text } from '@/design-system'
import { useOpen, useT, type FrScreen } from '../../../../typed'

export default function CallbackSuccessScreen({ route }: FrScreen<'CallbackSuccessView'>) {
  const t = useT()
  const email = useUserQuery(route.params.userId).data?.email
  const leave = useOpen()('Dashboard')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="green-to-blue-header" />
      <Screen.Nav rightItem={<Screen.BackButton visual="Close" onPress={leave} />} />
      <Screen.ScrollView>
        <Box sx={{ alignItems: 'center', paddingVertical: '$px40' }}>
          <Plimsy expression="winking" size={160} />
        </Box>
        <Screen.Title
          centered
          title={t('app:callbackSuccessScreen.body.header')}
          subtitle={
            email
              ? t.rich(
                  'app:callbackSuccessScreen.body.paragraph',
                  { blue: <Text color="action500" /> },
                  { email },
                )
              : t('app:callbackSuccessScreen.body.withoutEmail')
          }
        />
      </Screen.ScrollView>
      <Screen.FixedActionArea noShadow>
        <Button size="lg" onPress={leave}>
          {t('app:callbackSuccessScreen.return')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
