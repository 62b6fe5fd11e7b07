import { scaledAddress } from './scaledAddress';

const hosts = [{ current: 'img.example.com', gumlet: 'fast.example.com' }];

test.each([
  // A wide, a tall and a square box.
  ['https://img.example.com/a.jpg', 200, 100, 'https://fast.example.com/a.jpg?width=200'],
  ['https://img.example.com/a.jpg', 100, 200, 'https://fast.example.com/a.jpg?height=200'],
  [
    'https://img.example.com/a.jpg',
    90.5,
    90.5,
    'https://fast.example.com/a.jpg?height=90.5&width=90.5',
  ],
  // Only the sides that are known.
  ['https://img.example.com/a.jpg', '100%', 80, 'https://fast.example.com/a.jpg?height=80'],
  ['https://img.example.com/a.jpg', 80, undefined, 'https://fast.example.com/a.jpg?width=80'],
  ['https://img.example.com/a.jpg', undefined, undefined, 'https://fast.example.com/a.jpg'],
  // An older size gives way; other parameters stay, also a first one that is named w.
  [
    'https://img.example.com/a.jpg?v=2&w=900&h=9',
    20,
    10,
    'https://fast.example.com/a.jpg?v=2&width=20',
  ],
  ['https://img.example.com/a.jpg?w=900', 20, 10, 'https://fast.example.com/a.jpg?w=900&width=20'],
  ['https://img.example.com:8080/a.jpg', 20, 10, 'https://fast.example.com:8080/a.jpg?width=20'],
  // Not pictures of the image service.
  ['https://IMG.example.com/a.jpg', 20, 10, 'https://IMG.example.com/a.jpg'],
  [
    'https://other.example.com/img.example.com/a.jpg',
    20,
    10,
    'https://other.example.com/img.example.com/a.jpg',
  ],
  ['file:///data/img.example.com/a.jpg', 20, 10, 'file:///data/img.example.com/a.jpg'],
  ['blob:https://img.example.com/0f3a', 20, 10, 'blob:https://img.example.com/0f3a'],
])('%s in a box of %s by %s', (address, width, height, expected) => {
  expect(scaledAddress(address, { width, height }, hosts)).toBe(expected);
});
