/*
 * Writes the bill of an order as a PDF, with the calls to pdf in the order of the page: heading,
 * restaurant, address, dishes, charges, total. Dishes, options and taxes come from summaryOf, the
 * other amounts straight from the order's bill.
 */
import type { IndiaTime } from '../../clock';
import { findRestaurant } from '../../data/restaurants';
import type { PlacedOrder } from '../../records/orders';
import { summaryOf } from './orders';
import { Pdf } from './pdf';

/** The bill of an order as a PDF. */
export function drawInvoice(order: PlacedOrder, now: IndiaTime): Buffer {
  const summary = summaryOf(order, now);
  const { bill } = order;
  const { name, address, licence } = findRestaurant(order.restaurantId)!;
  const pdf = new Pdf();
  const line = (text: string, amount: number, isBold = false) =>
    pdf.text(text, { isBold }).amount(amount, { isBold }).down(18);

  pdf.down(10).text('Tax invoice', { size: 22, isBold: true }).down(22);
  pdf.text(`Order #${order.id}, placed on ${summary.placed_time}`).down(34);
  pdf.text(name, { size: 13, isBold: true }).down(16);
  pdf.paragraph(address).text(`FSSAI licence ${licence}`).down(28);
  // Without an address the whole section is left out, heading included.
  if (order.address) {
    pdf.text('Delivered to', { isBold: true }).down(14);
    pdf.paragraph(order.address.description).down(14);
  }
  pdf.text('All amounts in rupees', { size: 8 }).down(8).rule().down(18);
  for (const {
    item_name: dish,
    quantity,
    variation,
    addons,
    total_price: total,
  } of summary.item_details) {
    line(`${quantity} x ${dish}`, Number(total));
    // Filtered before joining, so a dish with only a variation gets no trailing comma.
    const options = [variation, addons].filter(Boolean).join(', ');
    if (options) pdf.paragraph(options, { size: 8, indent: 18 }).down(5);
  }
  pdf.rule().down(18);
  line('Subtotal', bill.subTotal);
  // Reductions are printed as negative amounts: a discount of 50 appears as -50.
  if (bill.discount > 0) line('Discount', -bill.discount);
  if (bill.tokens > 0) line('Paid with tokens', -bill.tokens);
  if (bill.packaging > 0) line('Packaging charges', bill.packaging);
  if (bill.delivery > 0) line('Delivery charges', bill.delivery);
  for (const tax of summary.tax_details!.details) line(tax.name, Number(tax.value));
  pdf.rule().down(18);
  // Taken from the bill, not added up from the lines above, so a new kind of charge needs its own
  // line here for the sum to match.
  line(`Total, paid by ${order.payment}`, bill.total, true);
  return pdf.toBuffer();
}
