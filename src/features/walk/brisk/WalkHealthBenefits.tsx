import { useRef } from 'react'
import { ScrollView, useWindowDimensions } from 'react-native'
import { HStack, Tag, VStack, type TagProps } from '@/design-system'
import { useT } from '../typed'

interface Fact {
  icon: TagProps['icon']
  text: `walkingChallenge:brisk.result.facts.fact${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10}`
}

const ROWS: Fact[][] = [
  [
    { icon: 'HeartCheck', text: 'walkingChallenge:brisk.result.facts.fact1' },
    { icon: 'HeartCheck', text: 'walkingChallenge:brisk.result.facts.fact2' },
    { icon: 'UmbrellaHeart', text: 'walkingChallenge:brisk.result.facts.fact3' },
  ],
  [
    { icon: 'HeartCheck', text: 'walkingChallenge:brisk.result.facts.fact4' },
    { icon: 'HeartCheck', text: 'walkingChallenge:brisk.result.facts.fact5' },
    { icon: 'MoonSleepy', text: 'walkingChallenge:brisk.result.facts.fact6' },
    { icon: 'KivoPlimsyHey', text: 'walkingChallenge:brisk.result.facts.fact7' },
  ],
  [
    { icon: 'Carrot', text: 'walkingChallenge:brisk.result.facts.fact8' },
    { icon: 'Dumbbells', text: 'walkingChallenge:brisk.result.facts.fact9' },
    { icon: 'Profile', text: 'walkingChallenge:brisk.result.facts.fact10' },
  ],
]

/** What walking does for one's health, as a strip that begins in its middle. */
export function WalkHealthBenefits() {
  const t = useT()
  const { width } = useWindowDimensions()
  const strip = useRef<ScrollView>(null)
  return (
    <ScrollView
      ref={strip}
      role="group"
      aria-label={t('walkingChallenge:brisk.result.facts.title')}
      tabIndex={0}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={(content) => strip.current?.scrollTo({ x: (content - width) / 2, animated: true })}
      contentContainerStyle={{ paddingHorizontal: 16 }}
    >
      <VStack gap="$px8">
        {ROWS.map((facts, row) => (
          <HStack key={row} gap="$px8" sx={{ flexWrap: 'wrap', justifyContent: 'center' }}>
            {facts.map(({ icon, text }) => (
              <Tag key={text} icon={icon} color="grey">
                {t(text)}
              </Tag>
            ))}
          </HStack>
        ))}
      </VStack>
    </ScrollView>
  )
}
