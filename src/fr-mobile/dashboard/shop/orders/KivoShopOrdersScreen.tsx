export default function KivoShopOrdersScreen() {
  return null
}
