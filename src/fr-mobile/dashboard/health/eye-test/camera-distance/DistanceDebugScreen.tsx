/*
 * Lets staff watch the detector's live distance on its own and go from there to the camera set-up.
 * The detector writes into two states, the latest distance and whether the camera failed, and one
 * status line is derived from both. Debug drawing is switched on here regardless of the stored
 * setting.
 */
import { useState } from 'react'
import { Box, Button, Screen, Text } from '@/design-system'
import type { FrScreen } from '../../../../typed'
import { AcuityDistanceDetector } from './AcuityDistanceDetector'
import { FUDGE_FACTOR } from './DistanceByCameraScreen'

/** For staff: what the camera measures, and the way to the set-up that nobody else is offered. */
export default function DistanceDebugScreen({ navigation }: FrScreen<'AcuityDistanceDetectorDebugger'>) {
  // Already smoothed and multiplied by the factor, and undefined until a face has been measured.
  const [distance, setDistance] = useState<number>()
  const [isUnavailable, setIsUnavailable] = useState(false)
  // The failure is checked first, so it replaces any distance reported earlier. Otherwise 2950.4
  // reads as "2950 mm".
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title="Distance detector" alwaysShowTitle leftItem={<Screen.BackButton />} />
      <Box sx={{ flex: 1, marginHorizontal: '$px16', borderRadius: '$px16', overflow: 'hidden' }}>
        <AcuityDistanceDetector
          fudgeFactor={FUDGE_FACTOR}
          onDistanceChange={setDistance}
          onUnavailable={() => setIsUnavailable(true)}
          withDebug
        />
      </Box>
      <Screen.FixedActionArea noShadow>
        <Text role="status" sx={{ marginBottom: '$px12' }}>
          {isUnavailable
            ? 'This phone has no usable front camera'
            : distance === undefined
              ? 'No face seen yet'
              : `${Math.round(distance)} mm`}
        </Text>
        <Button size="lg" onPress={() => navigation.navigate('AcuityPrepareDistanceAutomatic')}>
          Set-up by camera
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
