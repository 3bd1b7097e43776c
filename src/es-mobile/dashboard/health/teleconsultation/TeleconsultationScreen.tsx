import { useEffect } from 'react'
import { Platform } from 'react-native'
import { useAddAccessToMeetingDoctorsMutation, useCurrentUserQuery } from '@/api-sdk/es/profile'
import { Button, HeadingNext, ListItem, Text, VStack } from '@/design-system'
import { links } from '@/platform/links'
import { IncompleteNotice } from '@/shared/common-mobile/screens/IncompleteNotice'
import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useEsConfig } from '../../../config'
import { CoverageBanner } from '../../../member/CoverageBanner'
import { useT } from '../../../typed'

/** The other app lets the member in only once we have opened their account there. */
function useTeleconsultationAccess() {
  const { data: user } = useCurrentUserQuery()
  const { mutate: addAccess, mutateAsync, isError } = useAddAccessToMeetingDoctorsMutation()
  const userWithoutAccess = user?.hasAccessToMeetingDoctors ? undefined : user?.id
  useEffect(() => {
    if (userWithoutAccess) addAccess(userWithoutAccess)
  }, [userWithoutAccess, addAccess])
  return {
    hasFailed: isError && userWithoutAccess !== undefined,
    retry: async () => userWithoutAccess && mutateAsync(userWithoutAccess).catch(() => {}),
  }
}

export default function TeleconsultationScreen() {
  const t = useT()
  const storePage = useEsConfig().TELECONSULTAS_APP[Platform.OS === 'ios' ? 'ios' : 'android']
  const access = useTeleconsultationAccess()

  return (
    <ScreenContainer
      title={t('app:teleconsultation.title')}
      subtitle={t('app:teleconsultation.subTitle')}
      titleEmoji="EmojiconPhoneTelemed"
      navProps={{ banner: <CoverageBanner /> }}
      footerElement={
        storePage && (
          <Button size="lg" onPress={() => void links.open(storePage)}>
            {t('app:teleconsultation.downloadApp')}
          </Button>
        )
      }
    >
      {access.hasFailed && (
        <IncompleteNotice message={t('app:teleconsultation.noAccess')} onRetry={access.retry} />
      )}
      <ListItem
        decorProps={{ type: 'icon', visual: 'Camera', size: 'size32', variant: 'orange-to-purple' }}
        title={t('app:teleconsultation.item1.title')}
        subtitle={t('app:teleconsultation.item1.subtitle')}
      />
      <ListItem
        decorProps={{ type: 'icon', visual: 'ChatDots', size: 'size32', variant: 'green-to-blue' }}
        title={t('app:teleconsultation.item2.title')}
        subtitle={t('app:teleconsultation.item2.subtitle')}
      />
      <VStack gap="$px8" sx={{ marginTop: '$px24' }}>
        <HeadingNext level="h2" size="sm">
          {t('app:teleconsultation.how.title')}
        </HeadingNext>
        <Text color="grey800">
          {t.rich('app:teleconsultation.how.text', { emphasis: <Text weight="medium" /> })}
        </Text>
      </VStack>
    </ScreenContainer>
  )
}
