import type { CartInfo } from '@/core/store/types';
import { formatIndianTime } from '@/core/util/dates';

/** "Mar 07, 2024 (Thu) at 07:30 PM"; empty for an order for now. */
export const scheduleTimeFormat = ({ schedule_time: date }: Partial<CartInfo>): string =>
  formatIndianTime(date, 'MMM DD, YYYY (ddd) [at] hh:mm A');
