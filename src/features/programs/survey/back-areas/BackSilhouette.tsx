/*
 * Draws a back in the coordinates of `SILHOUETTE` and lets the view box do the scaling, so that
 * areas placed with the same scale fall on the right spots.
 */
import { useId } from 'react'
import { colors } from '@/design-system'
import { Defs, LinearGradient, Path, Rect, Stop, Svg } from '@/platform/Svg'
import { SILHOUETTE } from './areas'

/**
 * The points are in the drawing's own units and end at its lower edge, 460. If `SILHOUETTE`
 * changes, they have to change along with it.
 */
const BODY =
  'M195 84L214 84C215 112 226 122 252 130C290 140 308 158 312 196L326 300C330 330 333 360 336 392C338 410 314 412 310 394L294 300L285 232C284 268 268 290 268 320C268 350 286 374 290 408L293 460H97L100 408C104 374 122 350 122 320C122 290 106 268 105 232L96 300L80 394C76 412 52 410 54 392C57 360 60 330 64 300L78 196C82 158 100 140 138 130C164 122 175 112 176 84L195 84Z'

/** Somebody seen from behind. The foot fades out, as it has no areas. */
export function BackSilhouette({ scale }: { scale: number }) {
  // React's ids can hold characters that don't belong in a `url(#…)` reference, so they are taken
  // out. Each drawing needs its own id, or two on one web page would share a gradient.
  const id = `body${useId().replace(/\W/g, '')}`
  const { width, height } = SILHOUETTE
  return (
    <Svg aria-hidden width={width * scale} height={height * scale} viewBox={`0 0 ${width} ${height}`}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2={height}>
          <Stop offset="0" stopColor={colors.action100} />
          <Stop offset="0.8" stopColor={colors.action100} stopOpacity="0.7" />
          <Stop offset="1" stopColor={colors.action100} stopOpacity="0" />
        </LinearGradient>
      </Defs>
      <Rect x="158" y="6" width="74" height="92" rx="37" fill={colors.action100} />
      <Path d={BODY} fill={`url(#${id})`} />
      <Path
        d="M195 128V392"
        fill="none"
        stroke={colors.white}
        strokeWidth="5"
        strokeLinecap="round"
        strokeDasharray="1 14"
      />
    </Svg>
  )
}
