import type { ReactNode } from 'react'
import type { CareEventPublic } from '@/api-sdk/fr/records/careEvent'
import { Box, Button, isSmallScreen, Text, Ul, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { getMissingInfoItems } from '../../../policy/claim/missingInfo'
import { missingInfoItemToText, papersFor, withProofOfPayment } from './missingItems'

interface ErrorTagProps {
  message: ReactNode
  ctaText?: string
  ctaOnPress?(): void
  showSpinner?: boolean
}

export function ErrorTag({ message, ctaText, ctaOnPress, showSpinner }: ErrorTagProps) {
  return (
    <VStack gap="$px12" sx={{ padding: '$px16', borderRadius: '$px12', backgroundColor: 'negative100' }}>
      {typeof message === 'string' ? <Text>{message}</Text> : message}
      {ctaOnPress && ctaText ? (
        <Button
          size={isSmallScreen ? 'xs' : 'sm'}
          progress={showSpinner}
          sx={{ alignSelf: 'flex-start' }}
          onPress={() => ctaOnPress()}
        >
          {ctaText}
        </Button>
      ) : null}
    </VStack>
  )
}

/** Names the papers that a claim lacks. Nothing, when there is none that the member could send. */
export function ErrorCTA({
  careEvent,
  onSendDocuments,
}: {
  careEvent: CareEventPublic
  onSendDocuments(): void
}) {
  const t = useT()
  const papers = papersFor(withProofOfPayment(getMissingInfoItems(careEvent), careEvent), t)
  if (papers.length === 0) return null
  const message = (
    <Box>
      <Text weight="medium">{t('app:errorCTA.title')}</Text>
      <Ul size="size16" color="grey800" indentLevel={0}>
        {papers.map(({ type }) => missingInfoItemToText(type, type, t))}
      </Ul>
    </Box>
  )
  return <ErrorTag message={message} ctaText={t('app:errorCTA.cta')} ctaOnPress={onSendDocuments} />
}
