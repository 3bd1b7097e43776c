/*
 * Lets the reader pick one coverage card from a list of titles and shows it next to that list. The
 * only state is one number, a position counted through the covered cards and then the not covered
 * ones. Pressing a title stores its position, and the next render looks up the card and marks the
 * title as active.
 */
import { useState, type ReactNode } from 'react'
import { Heading, HStack, Icon, Text, VStack, type IconName } from '@/design-system'
import { Col, Row, useResponsiveBreakpoints } from '@/design-system/web'
import { CoverageContentCard, type CoverageCardContent } from './CoverageContentCard'
import { useT } from './useT'

interface SelectionButtonProps {
  isActive: boolean
  icon: IconName
  size?: 'md' | 'sm'
  onClick: () => void
  children: ReactNode
}

/**
 * Keeps no state: the parent says through `isActive` whether it is chosen. An active button gets
 * no hover style, so its own background stays under the pointer.
 */
export function SelectionButton({ isActive, icon, size = 'md', onClick, children }: SelectionButtonProps) {
  const color = isActive ? 'action700' : 'grey700'
  return (
    <HStack
      aria-pressed={isActive}
      onPress={onClick}
      gap="$px12"
      sx={{
        width: '100%',
        minHeight: 48,
        alignItems: 'center',
        paddingHorizontal: '$px12',
        paddingVertical: '$px8',
        borderRadius: '$px16',
        backgroundColor: isActive ? 'action50' : 'transparent',
        hoverStyle: !isActive && { backgroundColor: 'grey50' },
      }}
    >
      <Icon visual={icon} size={size === 'md' ? 'size32' : 'size24'} variant={color} />
      <Text weight="medium" color={color} sx={{ flex: 1 }}>
        {children}
      </Text>
    </HStack>
  )
}

/**
 * Titles must differ within each list, since they are the React keys of the buttons.
 */
export interface CoverageCards {
  coveredCards?: CoverageCardContent[]
  notCoveredCards?: CoverageCardContent[]
  footer?: ReactNode
}

/** All titles at the left, the chosen card at the right. */
export function SelectorCoverageCards({ coveredCards = [], notCoveredCards = [], footer }: CoverageCards) {
  const t = useT()
  const isNarrow = useResponsiveBreakpoints().lg
  // Position 0 is the first covered card or, if there are none, the first not covered one. It
  // isn't reset when the lists change, so it may then point to another card.
  const [selected, setSelected] = useState(0)
  // With five covered and two not covered cards, 5 is the first not covered one. A position beyond
  // the end gives undefined, and then only the footer is drawn.
  const card = [...coveredCards, ...notCoveredCards][selected]
  // `from` is where a group starts in the joint count: with five covered cards, the second title
  // of the other group selects 5 + 1 = 6. It is the group's key too. Without covered cards both
  // groups start at 0, but the empty one is filtered out before keys matter.
  const groups = [
    { title: t('esShared:coverage.what_is_covered'), cards: coveredCards, from: 0 },
    { title: t('esShared:coverage.what_is_not_covered'), cards: notCoveredCards, from: coveredCards.length },
  ]
  return (
    <Row>
      <Col size={{ xs: 12, lg: 4 }}>
        <VStack gap="$px24" sx={{ paddingBottom: '$px24' }}>
          {groups
            .filter(({ cards }) => cards.length)
            .map(({ title, cards, from }) => (
              <VStack key={from} gap="$px4">
                <Heading variant="sm" aria-level={3} marginBottom={8}>
                  {title}
                </Heading>
                {cards.map(({ iconName, title: name }, index) => (
                  <SelectionButton
                    key={name}
                    icon={iconName}
                    size={isNarrow ? 'sm' : 'md'}
                    isActive={selected === from + index}
                    onClick={() => setSelected(from + index)}
                  >
                    {name}
                  </SelectionButton>
                ))}
              </VStack>
            ))}
        </VStack>
      </Col>
      <Col size={{ xs: 12, lg: 8 }}>
        <VStack gap="$px24">
          {card && <CoverageContentCard content={card} padding={6} />}
          {footer}
        </VStack>
      </Col>
    </Row>
  )
}
