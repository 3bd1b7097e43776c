/*
 * Gives single expressions of the character as components that take just a width and a height.
 * Most are made by `faceOf` and draw the face alone; the white one draws the whole square
 * character, sized by the shorter side.
 */
import type { Expression } from './character'
import { Plimsy, TumbitFace, type TumbitFaceProps } from './Plimsy'

type Dimensions = Pick<TumbitFaceProps, 'width' | 'height'>

/**
 * Call it at module level: each call makes a new component type, and React would remount the face
 * if that happened during a render.
 */
const faceOf = (expression: Expression) =>
  function TumbitExpression(dimensions: Dimensions) {
    return <TumbitFace expression={expression} {...dimensions} />
  }

export const TumbitExpressionCool = faceOf('cool')
export const TumbitExpressionGlassesHappy = faceOf('glasses')
export const TumbitExpressionGlassesSerious = faceOf('serious')
export const TumbitExpressionHappy = faceOf('happy')
export const TumbitExpressionLaughing = faceOf('laughing')
export const TumbitExpressionLove = faceOf('love')
export const TumbitExpressionPleased = faceOf('pleased')
export const TumbitExpressionReading = faceOf('glasses')
export const TumbitExpressionSleepy = faceOf('sleepy')
export const TumbitExpressionSmack = faceOf('smack')
export const TumbitExpressionWinking = faceOf('winking')
export const TumbitExpressionZen = faceOf('zen')

/** With its body, so that it shows on a ground of any colour. */
export const TumbitExpressionHappyWhite = ({ width = 40, height = width }: Dimensions) => (
  <Plimsy color="white" size={Math.min(width, height)} />
)
