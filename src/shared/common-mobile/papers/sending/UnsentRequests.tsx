import { useSelector } from 'react-redux'
import { Alert, BaseText, Button, HStack, showToast, TextButton, VStack } from '@/design-system'
import { isRefusal, type FilePart } from '@/api-sdk/core'
import { tellFailure } from '../../forms/failures'
import { useT } from '../../typed'
import { isFileLost } from './checkFile'
import { isNotSent, isRefused, isUnconfirmed } from './queue/attempts'
import type { HeldRequest } from './queue/heldRequest'
import type { WithAttempts } from './queue/rules'
import { useRequests, type RequestQueue } from './queue/useRequests'
import { useSettling } from './queue/useSettling'
import { useAskToDelete } from './useAskToDelete'

interface Props {
  queue: RequestQueue
  /** Which of the queue's requests are shown here. */
  isShown(entry: HeldRequest): boolean
  /** What the member knows a request by. */
  describe(entry: HeldRequest): string
  /** The server's own list: an answer that changes it may settle a request. */
  onFile?: unknown
  /** Opens a paper, from where it can be saved: what a camera took for the request lies nowhere else. */
  onLook?(paper: FilePart): void
  /** One was sent again here, or deleted. */
  onGone?(entry: HeldRequest): void
}

function whyNot(error: unknown) {
  if (isFileLost(error)) return 'fileLost'
  return isRefusal(error) ? 'refused' : 'failed'
}

/** What has failed and waits on the phone, to be sent again or deleted. */
export function UnsentRequests({ queue, isShown, describe, onFile, onLook, onGone }: Props) {
  const t = useT()
  useSettling(queue, onFile)
  const { retry, remove } = useRequests(queue)
  const askToDelete = useAskToDelete()
  const waiting = useSelector(({ fileUploads }: WithAttempts<HeldRequest>) => fileUploads).filter(
    (entry) => isNotSent(entry) && isShown(entry),
  )

  const sendAgain = (entry: HeldRequest) =>
    retry(entry).then(
      () => {
        onGone?.(entry)
        showToast({ message: t('commonMobile:unsentRequest.sent') })
      },
      (error) => tellFailure(error, t(`commonMobile:unsentRequest.${whyNot(error)}`)),
    )

  const askToRemove = (entry: HeldRequest) =>
    askToDelete(describe(entry), () => {
      remove(entry)
      onGone?.(entry)
    })

  const reasonOf = (entry: HeldRequest) =>
    [
      entry.isUnlisted && isUnconfirmed(entry) && t('commonMobile:unconfirmed'),
      isFileLost(entry.error) && t('commonMobile:unsentRequest.fileLost'),
      isRefused(entry) && t('commonMobile:unsentRequest.refused'),
    ]
      .filter(Boolean)
      .join(' ')

  return waiting.map((entry) => (
    <Alert
      key={entry.id}
      variant="negative"
      title={reasonOf(entry) ? describe(entry) : t('commonMobile:unsentRequest.title')}
      description={
        <VStack gap="$px12">
          <BaseText color="grey800">{reasonOf(entry) || describe(entry)}</BaseText>
          {onLook &&
            entry.papers.map((paper) => (
              <TextButton key={paper.fileUri} color="action700" hitSlop={12} onPress={() => onLook(paper)}>
                {paper.fileName}
              </TextButton>
            ))}
          {/* Apart, and with a question: a deleted photo may be the only one. */}
          <HStack gap="$px16" sx={{ justifyContent: 'space-between' }}>
            <Button size="sm" onPress={() => sendAgain(entry)}>
              {t('commonMobile:unsentRequest.sendAgain')}
            </Button>
            <Button size="sm" variant="danger-secondary" onPress={() => askToRemove(entry)}>
              {t('commonMobile:unsentRequest.delete')}
            </Button>
          </HStack>
        </VStack>
      }
      sx={{ marginBottom: '$px16' }}
    />
  ))
}
