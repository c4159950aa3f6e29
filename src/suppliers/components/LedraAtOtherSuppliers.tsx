interface LedraAtOtherSuppliersProps {
  /** The name of the screen that shows it. */
  current_screen_name: string;
}

/** Tells below a list of suppliers whom else store credit can pay. */
export const LedraAtOtherSuppliers = (_props: LedraAtOtherSuppliersProps) => null;
