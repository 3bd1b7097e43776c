export default function KivoShopRouterScreen() {
  return null
}
