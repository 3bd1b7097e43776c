/*
 * Shows the pictured setup step for standing the phone upright.
 */
import { PicturedStep } from './PicturedStep'

export default function PhoneUprightScreen() {
  return <PicturedStep name="PhoneVertical" />
}
