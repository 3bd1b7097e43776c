import { memo, useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { InsuranceDocumentGroup, InsuranceDocumentPublic } from '@/api-sdk/fr/records/document'
import { colors, ListItem, MotionView, type IconName } from '@/design-system'
import { useToday } from '@/foundation/today'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../typed'
import { isTreated } from '../papers/sent/documentLists'
import { getDocumentsGroupDisplayInfo } from '../papers/sent/documentTags'
import { recencyLine } from '../papers/sent/recency'
import { useIsUnneededDocumentByDocumentGroup } from '../papers/sent/unneededDocuments'
import { labelToKey } from '../../policy/careLabels'

const HIGHLIGHT_DURATION = 3000

const ICONS: Partial<Record<string, IconName>> = {
  '💆': 'Lotus',
  '👓': 'Glasses',
  '👀': 'Eye',
  '💊': 'Pill',
  '🏥': 'Hospital',
  '🙈': 'DocumentHeart',
}

export interface DocumentGroupHandlers {
  onOpenGroup: (group: InsuranceDocumentGroup) => void
  onDocumentPress: (document: InsuranceDocumentPublic) => void
}

interface Props extends DocumentGroupHandlers {
  group: InsuranceDocumentGroup
  /** The group that the member has just sent. */
  highlightDocumentGroupId?: number
}

export const DocumentGroupInProgressItem = memo(function DocumentGroupInProgressItem({
  group,
  highlightDocumentGroupId,
  onOpenGroup,
  onDocumentPress,
}: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  useToday() // The line below it says "today".
  const isHighlighted = useHighlight(group.id, highlightDocumentGroupId)
  const { tagText, tagColor } = getDocumentsGroupDisplayInfo(group, t)

  const only = group.documents.length === 1 ? group.documents[0] : undefined
  const isUnneeded = useIsUnneededDocumentByDocumentGroup(only, group.title)

  function press() {
    trackEvent({ name: 'button_clicked', properties: { name: 'document_group', segment: group.title } })
    // Its own page has our answer, and the way to send it again.
    if (only && (isUnneeded || isTreated(only))) onDocumentPress(only)
    else onOpenGroup(group)
  }

  return (
    <MotionView style={[styles.band, isHighlighted && styles.highlighted, FADE]}>
      <ListItem
        title={t.fromServer(`app:documentGroupInProgress.${labelToKey(group.title)}`) ?? group.title}
        subtitle={recencyLine(group.createdAt)}
        decorProps={{ type: 'icon', visual: ICONS[group.emoji] ?? 'Document', size: 'size32' }}
        optionProps={tagText ? { type: 'colored_tag', color: tagColor, children: tagText } : undefined}
        onPress={press}
      />
    </MotionView>
  )
})

/** It remembers an id, not a flag: the list may recycle the row for another group. */
function useHighlight(groupId: number, highlightedId: number | undefined) {
  const [fadedId, setFadedId] = useState<number>()
  const isHighlighted = groupId === highlightedId && groupId !== fadedId
  useEffect(() => {
    if (!isHighlighted) return
    const timer = setTimeout(() => setFadedId(groupId), HIGHLIGHT_DURATION)
    return () => clearTimeout(timer)
  }, [isHighlighted, groupId])
  return isHighlighted
}

const FADE = { transitionProperty: 'backgroundColor', transitionDuration: 300 } as const

const styles = StyleSheet.create({
  // The colour reaches over the list's margins.
  band: { marginHorizontal: -16, paddingHorizontal: 16, backgroundColor: colors.white },
  highlighted: { backgroundColor: colors.warning100 },
})
