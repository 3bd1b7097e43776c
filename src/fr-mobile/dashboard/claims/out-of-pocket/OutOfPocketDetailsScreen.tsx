import { OutOfPocketReason } from '@/api-sdk/fr/enums/careEvents'
import { ParagraphNext, VStack } from '@/design-system'
import { formatCentsAmountWithCurrency } from '@/foundation/money'
import { useT, type FrScreen } from '../../../typed'
import { getCareTitle } from '../../../policy/careLabels'
import { HelpSection } from '../detail/HelpSection'
import { CoveragePage } from '../../coverage/CoveragePage'
import { OutOfOptam, OutOfPocketMissingJustifications } from './notes'
import { OutOfPocketDetail } from './OutOfPocketDetail'
import { guaranteesOf } from './outOfPocketRules'
import { OutOfPocketSelfHelp } from './OutOfPocketSelfHelp'
import { useClaimedGuarantees } from './useClaimedGuarantees'
import { UserFeedbackOutOfPocket } from './UserFeedbackOutOfPocket'

type Props = FrScreen<'OutOfPocketDetails'>

export default function OutOfPocketDetailsScreen({ route: { params } }: Props) {
  const { careEvent, outOfPocketAmount, isMissingJustification, isPending } = params
  const t = useT()
  const amount = formatCentsAmountWithCurrency(outOfPocketAmount)
  return (
    <CoveragePage
      title={t(`app:outOfPocketDetails.${isPending ? 'pendingTitle' : 'title'}`, { amount })}
      subtitle={careEvent.outOfPocket?.length ? undefined : getCareTitle(careEvent.label, t)}
    >
      <VStack gap="$px24">
        {isMissingJustification ? (
          <OutOfPocketMissingJustifications careEvent={careEvent} />
        ) : (
          <Reasons {...params} />
        )}
        <HelpSection careEvent={careEvent} title={t('app:careEventDetail.help')} />
      </VStack>
    </CoveragePage>
  )
}

function Reasons({ careEvent, healthProfessional, isPending }: Props['route']['params']) {
  const t = useT()
  const { id, insuranceProfileId } = careEvent
  const hasOtherInsurer = Boolean(careEvent.totalReimbursedByOtherInsurer)
  const entries = careEvent.outOfPocket ?? []
  const table = useClaimedGuarantees(careEvent.careDate)
  const mayBeOutOfOptam = entries
    .filter(({ reason }) => reason === OutOfPocketReason.AboveGuarantees)
    .flatMap((entry) => guaranteesOf(entry, table.guarantees))
    .some(({ templatedClaimNonOptam }) => templatedClaimNonOptam)
  return (
    <>
      {isPending && <ParagraphNext>{t.rich('app:outOfPocketDetails.pending')}</ParagraphNext>}
      {entries.map((outOfPocket, index) => (
        <OutOfPocketDetail
          key={index}
          {...{ outOfPocket, healthProfessional, insuranceProfileId, hasOtherInsurer, table }}
        />
      ))}
      {mayBeOutOfOptam && <OutOfOptam />}
      <OutOfPocketSelfHelp helpSectionSlugs={entries.map(({ reason }) => reason)} />
      <UserFeedbackOutOfPocket careEventId={id} />
    </>
  )
}
