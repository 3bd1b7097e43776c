import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { Button, Heading, ParagraphNext, VStack } from '@/design-system'
import { getStage } from '../../../policy/claim/stage'
import { useClaimCase } from '../../../policy/claim/useClaimCase'
import { useOpen, useT } from '../../../typed'

/** While the member can only wait, nothing is asked of them. */
const WAITS = {
  portabilityStart: 'app:coverageEndedHelpScreen.ani.aniEntry',
  portabilityCheck: 'app:heldClaim.portabilityCheck.text',
} as const

export function OutOfPocketMissingJustifications({ careEvent }: { careEvent: CareEventPublic }) {
  const t = useT()
  const openDashboard = useOpen()('AniDashboard', undefined, { link: 'ani_dashboard' })
  const stage = getStage(careEvent, useClaimCase())
  if (stage === 'portabilityStart' || stage === 'portabilityCheck')
    return (
      <VStack gap="$px12">
        <ParagraphNext>{t.rich('app:outOfPocketMissingJustifications.paragraph.first')}</ParagraphNext>
        <ParagraphNext>{t(WAITS[stage])}</ParagraphNext>
      </VStack>
    )
  return (
    <VStack gap="$px12">
      {(['first', 'second', 'third'] as const).map((rank) => (
        <ParagraphNext key={rank}>
          {t.rich(`app:outOfPocketMissingJustifications.paragraph.${rank}`)}
        </ParagraphNext>
      ))}
      <Button size="sm" onPress={openDashboard}>
        {t('app:outOfPocketMissingJustifications.cta')}
      </Button>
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
