import { useMemo } from 'react'
import { Box, Emoji, Heading, ListHeader, VStack } from '@/design-system'
import { markdownToRichNodes } from '@/shared/common-mobile/rich-text/markdown'
import { RichBlocks } from '@/shared/common-mobile/rich-text/RichBlocks'
import { useAppSelector } from '../../../store/hooks'
import { useT } from '../../../typed'
import { HelpContentListEntry } from '../../coverage/guarantee/first-version/HelpContentListEntry'
import { RichTextImage } from '../../help/rich-text/RichTextImage'
import type { SelfHelpContent, SelfHelpItem } from '../../help/self-help/records'
import { getHelpContentSiblings } from '../../help/self-help/selfHelp'
import { HelpContentSatisfactionButtons } from './HelpContentSatisfactionButtons'

export function HelpContentWithItems({ helpContent }: { helpContent: SelfHelpContent }) {
  const t = useT()
  const { id, title, items, feedbackButtons } = helpContent
  const map = useAppSelector(({ helpCenter }) => helpCenter.selfHelpMap)
  const siblings = getHelpContentSiblings(id, map) ?? []
  return (
    <VStack gap="$px24">
      {items?.map((item) => (
        <HelpItem key={item.id} item={item} />
      ))}
      {feedbackButtons && <HelpContentSatisfactionButtons title={title} page={id} />}
      {siblings.length > 0 && (
        <Box>
          <ListHeader title={t('helpCenter:helpArticleScreen.relatedArticles.title')} />
          {siblings.map((content) => (
            <HelpContentListEntry key={content.id} helpContent={content} shouldReplace />
          ))}
        </Box>
      )}
    </VStack>
  )
}

function HelpItem({ item: { emoji, title, body = '' } }: { item: SelfHelpItem }) {
  const nodes = useMemo(
    () => markdownToRichNodes(body, ({ url, alt }) => <RichTextImage src={url} alt={alt ?? ''} />),
    [body],
  )
  return (
    <VStack gap="$px12">
      <Emoji visual={emoji} size="size32" />
      <Heading variant="sm" aria-level={1} marginBottom={0}>
        {title}
      </Heading>
      <RichBlocks nodes={nodes} />
    </VStack>
  )
}
