import { useState } from 'react'
import { Box, Button, MotionView, Tag, Text, useReducedMotion, VStack } from '@/design-system'
import { useT } from '../../typed'

const COLLAPSED = 6
const fadeIn = { animationName: { from: { opacity: 0 }, to: { opacity: 1 } }, animationDuration: 150 }

interface Props {
  specialties: readonly string[]
  /** "See more" doesn't go beyond it either. */
  maxDisplayedSpecialties?: number
}

export function Specialties({ specialties, maxDisplayedSpecialties }: Props) {
  const t = useT()
  const isStill = useReducedMotion()
  const [isExpanded, setIsExpanded] = useState(false)
  const offered = specialties.slice(0, maxDisplayedSpecialties)
  const shown = isExpanded ? offered : offered.slice(0, COLLAPSED)

  return (
    <VStack gap="$px8" sx={{ alignItems: 'flex-start' }}>
      <Box
        sx={{
          flexDirection: 'row',
          flexWrap: 'wrap',
          alignItems: 'center',
          gap: '$px8',
          alignSelf: 'stretch',
        }}
      >
        {shown.map((specialty, index) => (
          <MotionView key={index} style={[{ maxWidth: '100%' }, !isStill && fadeIn]}>
            <Tag color="grey">{specialty}</Tag>
          </MotionView>
        ))}
        {shown.length === offered.length && offered.length < specialties.length && (
          <Text color="grey700">...</Text>
        )}
      </Box>
      {offered.length > COLLAPSED && (
        <Button
          variant="plain"
          size="sm"
          aria-expanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          {t(isExpanded ? 'medicalChat:hpProfile.seeLess' : 'medicalChat:hpProfile.seeMore')}
        </Button>
      )}
    </VStack>
  )
}
