import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { ParagraphNext } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { createDate } from '@/foundation/dates'
import { useT, type FrScreen } from '../../../typed'
import { HelpHeading, HelpPage } from './HelpPage'

function introductionFor(startDate: string | undefined) {
  if (!startDate) return 'app:teletransmissionHelpScreen.body.paragraph.firstAltNoDate'
  return createDate(startDate) > createDate()
    ? 'app:teletransmissionHelpScreen.body.paragraph.first'
    : 'app:teletransmissionHelpScreen.body.paragraph.firstAlt'
}

export default function TeletransmissionHelpScreen({ route }: FrScreen<'TeletransmissionHelp'>) {
  const t = useT()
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
      <ParagraphNext>{t.rich(introductionFor(date), {}, { date })}</ParagraphNext>
      <HelpHeading>{t('app:teletransmissionHelpScreen.body.header.second')}</HelpHeading>
      <ParagraphNext>{t('app:teletransmissionHelpScreen.body.paragraph.second')}</ParagraphNext>
      <HelpHeading>{t('app:teletransmissionHelpScreen.body.header.third')}</HelpHeading>
      <ParagraphNext>{t.rich('app:teletransmissionHelpScreen.body.paragraph.third')}</ParagraphNext>
      <ParagraphNext>{t('app:teletransmissionHelpScreen.body.paragraph.fourth')}</ParagraphNext>
      <ParagraphNext>{t.rich('app:teletransmissionHelpScreen.body.paragraph.fifth')}</ParagraphNext>
    </HelpPage>
  )
}
