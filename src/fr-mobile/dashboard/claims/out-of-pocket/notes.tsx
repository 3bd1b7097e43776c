import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { Button, Heading, ParagraphNext, VStack } from '@/design-system'
import { getStage } from '../../../policy/claim/stage'
import { useClaimCase } from '../../../policy/claim/useClaimCase'
import { useOpen, useT } from '../../../typed'

/** What the reimbursement waits for. Only the proofs are the member's to send. */
const WAITS = {
  portabilityStart: 'app:coverageEndedHelpScreen.ani.aniEntry',
  portabilityCheck: 'app:heldClaim.portabilityCheck.text',
  portabilityProof: 'app:heldClaim.portabilityProof.text',
} as const

export function OutOfPocketMissingJustifications({ careEvent }: { careEvent: CareEventPublic }) {
  const t = useT()
  const openDashboard = useOpen()('AniDashboard', undefined, { link: 'ani_dashboard' })
  const stage = getStage(careEvent, useClaimCase())
  const wait = stage === 'portabilityStart' || stage === 'portabilityCheck' ? stage : 'portabilityProof'
  return (
    <VStack gap="$px12">
      <ParagraphNext>{t.rich('app:outOfPocketMissingJustifications.paragraph.first')}</ParagraphNext>
      <ParagraphNext>{t(WAITS[wait])}</ParagraphNext>
      {wait === 'portabilityProof' && (
        <Button size="sm" onPress={openDashboard}>
          {t('app:outOfPocketMissingJustifications.cta')}
        </Button>
      )}
    </VStack>
  )
}

export function OutOfOptam() {
  const t = useT()
  return (
    <VStack gap="$px12">
      <Heading variant="xs" aria-level={2} marginBottom={0}>
        {t.rich('app:outOfOptam.title')}
      </Heading>
      <ParagraphNext>{t.rich('app:outOfOptam.paragraph.first')}</ParagraphNext>
    </VStack>
  )
}
