import { useCurrentUserId } from '@/api-sdk/core'
import { SurcomplementairePeriodType } from '@/api-sdk/fr/enums/members'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { Action, HeadingNext, ParagraphNext } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useT, type FrScreen } from '../../../typed'
import { ErrorScreen } from '../error-screen/ErrorScreen'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'

export default function HospitalTypeOfVisitDialogScreen({
  navigation,
}: FrScreen<'HospitalTypeOfVisitDialog'>) {
  const t = useT()
  const { data: profile, error, refetch } = useInsuranceProfileQuery(useCurrentUserId())
  if (profile === undefined)
    return error ? <ErrorScreen error={error} onPress={refetch} /> : <LoadingScreenContainer />

  const title = t('app:hospitalTypeOfVisitDialogScreen.title')
  if (profile?.surcomplementaireStatusToDisplay === SurcomplementairePeriodType.Surcomplementaire)
    return (
      <StepPage title={title}>
        <HeadingNext level="h2" size="xs">
          {t('app:hospitalTypeOfVisitDialogScreen.surco.title')}
        </HeadingNext>
        <ParagraphNext>{t('app:hospitalTypeOfVisitDialogScreen.surco.paragraph.first')}</ParagraphNext>
        <ParagraphNext>{t('app:hospitalTypeOfVisitDialogScreen.surco.paragraph.second')}</ParagraphNext>
      </StepPage>
    )
  return (
    <StepPage title={title}>
      <Action
        title={t('app:hospitalTypeOfVisitDialogScreen.cta.sameDay.title')}
        subtitle={t('app:hospitalTypeOfVisitDialogScreen.cta.sameDay.subtitle')}
        decorProps={{ type: 'icon', visual: 'Walking', variant: 'yellow-to-orange', size: 'size40' }}
        onPress={() => navigation.navigate('HospitalDayVisitHelp')}
      />
      <Action
        title={t('app:hospitalTypeOfVisitDialogScreen.cta.longerStay.title')}
        subtitle={t('app:hospitalTypeOfVisitDialogScreen.cta.longerStay.subtitle')}
        decorProps={{ type: 'icon', visual: 'MoonSleepy', variant: 'orange-to-purple', size: 'size40' }}
        onPress={() => navigation.navigate('HospitalOvernightVisitHelp')}
      />
    </StepPage>
  )
}
