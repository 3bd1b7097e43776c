import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { ParagraphNext } from '@/design-system'
import { useToday } from '@/foundation/today'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { hasStarted } from '@/foundation/dates'
import { useT, type FrScreen } from '../../../typed'
import { HelpHeading, HelpPage } from './HelpPage'

function introductionFor(startDate: string | undefined, today: string) {
  if (!startDate) return 'app:teletransmissionHelpScreen.body.paragraph.firstAltNoDate'
  return hasStarted(startDate, today)
    ? 'app:teletransmissionHelpScreen.body.paragraph.firstAlt'
    : 'app:teletransmissionHelpScreen.body.paragraph.first'
}

export default function TeletransmissionHelpScreen({ route }: FrScreen<'TeletransmissionHelp'>) {
  const t = useT()
  const today = useToday()
  const { data: beneficiaries, isPending } = useBeneficiariesQuery(useCurrentUserId())
  const title = t('app:teletransmissionHelpScreen.body.title')
  // After a failure the page still helps: only its first sentence needs the person.
  if (isPending) return <LoadingScreenContainer title={title} />

  const wanted = String(route.params.insuranceProfileId)
  const person = beneficiaries?.find(({ insuranceProfileId }) => String(insuranceProfileId) === wanted)
  const date = person?.startDate
  return (
    <HelpPage title={title}>
      <HelpHeading>{t('app:teletransmissionHelpScreen.body.header.first')}</HelpHeading>
      <ParagraphNext>{t.rich(introductionFor(date, today), {}, { date })}</ParagraphNext>
      <HelpHeading>{t('app:teletransmissionHelpScreen.body.header.second')}</HelpHeading>
      <ParagraphNext>{t('app:teletransmissionHelpScreen.body.paragraph.second')}</ParagraphNext>
      <HelpHeading>{t('app:teletransmissionHelpScreen.body.header.third')}</HelpHeading>
      <ParagraphNext>{t.rich('app:teletransmissionHelpScreen.body.paragraph.third')}</ParagraphNext>
      <ParagraphNext>{t('app:teletransmissionHelpScreen.body.paragraph.fourth')}</ParagraphNext>
      <ParagraphNext>{t.rich('app:teletransmissionHelpScreen.body.paragraph.fifth')}</ParagraphNext>
    </HelpPage>
  )
}
