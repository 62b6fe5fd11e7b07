import type { OrderingType } from '@/core/store/types';

export type ItemAttribute = 'veg' | 'non-veg' | 'egg';

export interface ActiveOrder {
  name: string;
  image: string;
  message: string;
  redirect_url: {
    page: 'order_status' | 'track_order' | 'view_cart';
    id: number;
    merchant_id: number;
    name: string;
    ordering_type: OrderingType;
  };
}

export interface OrderSummary {
  id: number;
  visit_type: OrderingType;
  placed_time: string;
  completed_time: string;
  order_status: string;
  items_count: number;
  item_details: {
    id: number;
    item_name: string;
    quantity: number;
    item_attribute: ItemAttribute;
    variation: string;
    addons: string;
    total_price: number;
  }[];
  restaurant_details: { id: number; name: string; address: string };
  user_address?: { name: string; description: string };
  order_review_possible: boolean;
  order_review_rating: number | null;
  download_invoice: boolean;
  amount_spent: number;
  packaging_charges_name: string;
  packaging_charges: number;
  delivery_charges: number;
  discounts: boolean;
  discount_amount: number;
  tax_details: { total: number; details: { name: string; value: number }[] };
  tax_breakdown: { item_taxes: number; service_tax: number; packaging_tax: number };
  payment_method: string;
  gross_amount: number;
}
