/*
 * Draws the phone option below an answer. The contact is read on each draw and not subscribed to,
 * so what PhoneOptionItem gets is as old as this component's last draw.
 */
import { useCurrentUserId } from '@/api-sdk/core'
import { useT } from '../../../../typed'
import { currentContact } from '../conversation/contact'
import { careContextOf, wordsOf } from '../conversation/followUp'
import { PhoneOptionItem } from '../PhoneOptionItem'

/** The request carries what the member has written. */
export function CallbackCTA() {
  const t = useT()
  const contact = currentContact()
  return (
    <PhoneOptionItem
      careContext={careContextOf(contact, useCurrentUserId())}
      memberMessage={wordsOf(contact)}
      subtitleOverride={t('app:automatedAnswer.common.multipleFollowupChannels.callbackConversationSubtitle')}
      hideCaret
    />
  )
}
