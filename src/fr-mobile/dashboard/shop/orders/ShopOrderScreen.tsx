export default function ShopOrderScreen() {
  return null
}
