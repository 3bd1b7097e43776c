import { useEffect } from 'react'
import { Button, Screen, VStack } from '@/design-system'
import { PagesPreview } from '@/shared/common-mobile/papers/looking/PagesPreview'
import { useT, type EsScreen } from '../../../typed'
import { useAuthorization } from '../useAuthorization'
import { kindAt, type PreviewRoute } from './kinds'

const GOING_BACK = ['GO_BACK', 'POP']

export default function AuthorizationAttachmentPreviewScreen({ navigation, route }: EsScreen<PreviewRoute>) {
  const { name, list, capture } = kindAt(route.name)
  const t = useT()
  const { request, update } = useAuthorization()

  // Going back discards the pages. Both buttons close this screen too, and keep them.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data }) => {
        if (GOING_BACK.includes(data.action.type)) update({ [list]: [] })
      }),
    [navigation, update, list],
  )

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t(`app:authorization.${name}.preview`)}
        leftItem={<Screen.BackButton />}
      />
      <PagesPreview pages={request[list]} />
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px12">
          <Button size="lg" onPress={() => navigation.navigate('AuthorizationInformationForm')}>
            {t('app:authorization.prescription.continue')}
          </Button>
          <Button size="lg" variant="secondary" onPress={() => navigation.navigate(capture)}>
            {t('app:authorization.prescription.addAPage')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
