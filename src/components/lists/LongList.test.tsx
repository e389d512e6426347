import {render} from '@testing-library/react';
import {Text} from 'react-native';
import {LongList} from './LongList';

test('a row of a long list only re-renders if its item has changed', () => {
  const [drawn, rent, water, power] = [jest.fn(), {key: 'rent'}, {key: 'water'}, {key: 'power'}];
  const renderItem = ({item}: {item: {key: string}}) => {
    drawn(item.key);
    return <Text>{item.key}</Text>;
  };
  const {rerender} = render(<LongList data={[rent, water]} renderItem={renderItem} />);
  rerender(<LongList data={[rent, power]} renderItem={renderItem} />);
  expect(drawn.mock.calls.flat()).toEqual(['rent', 'water', 'power']);
});
