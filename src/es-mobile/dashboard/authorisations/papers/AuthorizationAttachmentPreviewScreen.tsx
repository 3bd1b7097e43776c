import { Button, Screen, VStack } from '@/design-system'
import { PagesPreview } from '@/shared/common-mobile/papers/looking/PagesPreview'
import { useT, type EsScreen } from '../../../typed'
import { useAuthorization } from '../useAuthorization'
import { kindAt, type PreviewRoute } from './kinds'

/**
 * Each page has a preview of its own in the stack: going back takes off the one that was taken last. Only "Continue" puts
 * the pages into the request.
 */
export default function AuthorizationAttachmentPreviewScreen({ navigation, route }: EsScreen<PreviewRoute>) {
  const { name, list, capture } = kindAt(route.name)
  const t = useT()
  const { pages } = route.params
  const { update } = useAuthorization()

  function keep() {
    update({ [list]: pages })
    navigation.navigate('AuthorizationInformationForm')
  }

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        alwaysShowTitle
        title={t(`app:authorization.${name}.preview`)}
        leftItem={<Screen.BackButton />}
      />
      <PagesPreview pages={pages} />
      <Screen.FixedActionArea noShadow>
        <VStack gap="$px12">
          <Button size="lg" onPress={keep}>
            {t('app:authorization.prescription.continue')}
          </Button>
          <Button size="lg" variant="secondary" onPress={() => navigation.push(capture, { pages })}>
            {t('app:authorization.prescription.addAPage')}
          </Button>
        </VStack>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
