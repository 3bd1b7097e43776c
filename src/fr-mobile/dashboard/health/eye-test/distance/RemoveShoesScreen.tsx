/*
 * Shows the pictured setup step for taking the shoes off.
 */
import { PicturedStep } from './PicturedStep'

export default function RemoveShoesScreen() {
  return <PicturedStep name="RemoveShoes" />
}
