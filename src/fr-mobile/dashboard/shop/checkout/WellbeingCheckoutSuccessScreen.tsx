export default function WellbeingCheckoutSuccessScreen() {
  return null
}
