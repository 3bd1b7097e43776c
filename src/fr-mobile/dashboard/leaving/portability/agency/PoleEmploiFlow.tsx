import type { Id } from '@/api-sdk/core'
import { HeadingNext, ListNext, Text, VStack } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../../../../typed'
import { PoleEmploiConnectButton } from './PoleEmploiConnectButton'

const TEXTS = 'app:poleEmploiFlow'
const CERTIFICATES =
  'https://candidat.francetravail.fr/candidat/situationadministrative/suiviinscription/attestation/mesattestations/true'

interface Props {
  policyId: Id
  /** "novembre" */
  month: string
  onOpenDocumentLoader(): void
}

/** The agency gives the proof itself, or the member fetches it there and sends it. */
export function PoleEmploiFlow({ policyId, month, onOpenDocumentLoader }: Props) {
  const t = useT()
  return (
    <VStack gap="$px16">
      <HeadingNext level="h2" size="sm">
        {t(`${TEXTS}.header`)}
      </HeadingNext>
      <Text>{t(`${TEXTS}.paragraph.first`, { month })}</Text>
      <PoleEmploiConnectButton policyId={policyId} onManualTransfer={onOpenDocumentLoader} />
      <HeadingNext level="h2" size="sm" sx={{ marginTop: '$px8' }}>
        {t(`${TEXTS}.secondHeader`)}
      </HeadingNext>
      <Text>
        {t.rich(`${TEXTS}.secondParagraph.first`, { poleEmploiLink: <InlineLink href={CERTIFICATES} /> })}
      </Text>
      <Text>
        {t.rich(`${TEXTS}.secondParagraph.second`, {
          transferLink: <InlineLink onPress={onOpenDocumentLoader} />,
        })}
      </Text>
      <ListNext size="$text200">
        {(['first', 'second', 'third'] as const).map((rank) => (
          <ListNext.Item key={rank}>{t(`${TEXTS}.secondParagraph.listItem.${rank}`)}</ListNext.Item>
        ))}
      </ListNext>
      <Text>{t(`${TEXTS}.secondParagraph.third`)}</Text>
    </VStack>
  )
}
