import { Heading, VStack } from '@/design-system'
import { Frame } from '@/design-system/web'
import { CoverageContentCard, type CoverageCardContent } from './CoverageContentCard'

const CARD_WIDTH = 315

/** From edge to edge of the window, whatever the page's margins are. The first card stands on the margin. */
const strip = {
  width: '100vw',
  marginInline: 'calc(50% - 50vw)',
  paddingInline: 'calc(50vw - 50%)',
  // A card never fills a narrow window, so that the next one shows.
  '& > *': { flexShrink: 0, maxWidth: '85vw' },
}

export function CarousselCoverageCards({ title, cards }: { title: string; cards: CoverageCardContent[] }) {
  return (
    <VStack gap="$px16">
      <Heading variant="sm" aria-level={3} marginBottom={0}>
        {title}
      </Heading>
      <Frame
        role="group"
        aria-label={title}
        tabIndex={0}
        direction="row"
        alignment="top-left"
        gap={4}
        overflowX="auto"
        css={strip}
        sx={{ paddingVertical: '$px4', outlineColor: 'action500' }}
      >
        {cards.map((card) => (
          <CoverageContentCard key={card.title} content={card} width={CARD_WIDTH} />
        ))}
      </Frame>
    </VStack>
  )
}
